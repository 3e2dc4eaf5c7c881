import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { FocusedTabGround } from './FocusedTabGround';

interface TabBarTabProps {
  title: string;
  accessibilityLabel?: string;
  icon: BottomTabNavigationOptions['tabBarIcon'];
  focused: boolean;
  onPress: () => void;
}

export function TabBarTab({ title, accessibilityLabel, icon, focused, onPress }: TabBarTabProps) {
  const isNarrow = useWindowDimensions().width < 340;
  return (
    <View style={styles.tab}>
      <View aria-hidden style={styles.look}>
        {focused && <FocusedTabGround />}
        {icon?.({ focused, color: focused ? Colors.white : Colors.squidInk, size: styleConsts.icon.extraLarge.size })}
        <Text
          variant="navbar"
          color={Colors.squidInk}
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          style={isNarrow && styles.narrowTitle}
        >
          {title}
        </Text>
      </View>
      <Pressable
        accessibilityRole="tab"
        accessibilityLabel={accessibilityLabel || title}
        accessibilityState={{ selected: focused }}
        onPress={onPress}
        style={styles.pressArea}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, maxWidth: styleConsts.navigationTabMaxWidth },
  look: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: styleConsts.spacing4 },
  narrowTitle: { letterSpacing: -0.3 },
  pressArea: { position: 'absolute', left: 0, right: 0, bottom: 0, height: styleConsts.navigationBarHeight - 16 },
});
