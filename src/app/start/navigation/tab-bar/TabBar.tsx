import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { TabBarTab } from './TabBarTab';

const space = styleConsts.spacing8;

export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const bottomSpace = insets.bottom || space;
  const height = styleConsts.navigationBarHeight - space + bottomSpace;

  return (
    <View accessibilityRole="tablist" style={[styles.bar, { height, paddingBottom: bottomSpace }]}>
      {state.routes.map(({ key, name }, index) => {
        const focused = state.index === index;
        const { title, tabBarAccessibilityLabel, tabBarIcon } = descriptors[key]!.options;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (focused || event.defaultPrevented) return;
          navigation.dispatch({ ...CommonActions.navigate(name, undefined, { merge: true }), target: state.key });
        };

        return (
          <TabBarTab
            key={key}
            title={title || name}
            accessibilityLabel={tabBarAccessibilityLabel}
            icon={tabBarIcon}
            focused={focused}
            onPress={press}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: space,
    paddingHorizontal: space,
    backgroundColor: Colors.white,
    elevation: 10,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: -5 },
    shadowOpacity: 0.1,
    shadowRadius: 10,
  },
});
