import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { notEmpty } from '@/app/lists/lists';
import { Colors } from '../colors/Colors';
import { Pressable } from '../pressable/Pressable';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';

interface Tab<Id extends string | number> {
  id: Id;
  label: string;
}

interface TabSelectorProps<Id extends string | number> {
  /** Absent entries are skipped. */
  tabs: readonly (Tab<Id> | null | undefined)[];
  selected: Id;
  onTabPress: (id: Id) => void;
  buttonStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const padding = styleConsts.spacing4;
const gap = styleConsts.spacing4;
const sideBySideHitSlop = { top: 6, bottom: 6 };

export function TabSelector<Id extends string | number>({
  tabs,
  selected,
  onTabPress,
  buttonStyle,
  testID,
}: TabSelectorProps<Id>) {
  const [availableWidth, setAvailableWidth] = useState(0);
  const [labelWidths, setLabelWidths] = useState<Partial<Record<Id, number>>>({});

  const shownTabs = tabs.filter(notEmpty);
  const isStacked = availableWidth > 0 && neededWidth(shownTabs, labelWidths) > availableWidth;

  return (
    <View
      testID={testID}
      style={[styles.selector, isStacked && styles.stackedSelector]}
      onLayout={({ nativeEvent }) => setAvailableWidth(nativeEvent.layout.width - 2 * padding)}
    >
      {shownTabs.map(({ id, label }) => {
        const isSelected = id === selected;
        return (
          <Pressable
            key={id}
            testID={`tab-button-${id}`}
            hitSlop={isStacked ? undefined : sideBySideHitSlop}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onTabPress(id)}
            style={({ pressed }) => [
              styles.tab,
              isStacked && styles.stackedTab,
              isSelected && styles.selectedTab,
              pressed && !isSelected && styles.pressedTab,
              buttonStyle,
            ]}
          >
            <Text
              variant="paragraphBold"
              color={isSelected ? Colors.squidInk : Colors.white}
              numberOfLines={1}
              onLayout={({ nativeEvent }) => {
                const { width } = nativeEvent.layout;
                setLabelWidths((widths) => (widths[id] === width ? widths : { ...widths, [id]: width }));
              }}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** Of the tabs side by side, as far as their labels have been measured. */
function neededWidth<Id extends string | number>(tabs: Tab<Id>[], labelWidths: Partial<Record<Id, number>>): number {
  const measured = tabs.flatMap(({ id }) => labelWidths[id] ?? []);
  return measured.reduce((sum, width) => sum + width + 2 * padding, 0) + gap * Math.max(measured.length - 1, 0);
}

const styles = StyleSheet.create({
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginHorizontal: styleConsts.spacing16,
    padding,
    gap,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.squidInk,
  },
  stackedSelector: { flexDirection: 'column', minHeight: 100 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.squidInk,
  },
  stackedTab: { width: '100%', minHeight: 44 },
  selectedTab: { backgroundColor: Colors.white },
  pressedTab: { backgroundColor: Colors.royalBlue },
});
