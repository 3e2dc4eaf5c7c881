/*
 * Draws `tabs` as one horizontal row and holds no selection of its own: a press only reports the
 * id through `onTabPress`, and the look follows once the owner passes a new `selected`. Pills
 * report their left edge when they are laid out, and those edges are kept in state. An effect
 * scrolls the row when the edge of the selected pill changes, be it through another selection or
 * another layout.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props<Id extends string> {
  tabs: readonly { id: Id; label: string }[];
  selected: Id;
  onTabPress: (id: Id) => void;
}

/** Of the pill before the selected one, so that the row shows that it goes on. */
const partInSight = 64;

/** A row of pills that scrolls sideways, and brings the selected one into sight. */
export function TopTabsSelector<Id extends string>({ tabs, selected, onTabPress }: Props<Id>) {
  const row = useRef<ScrollView>(null);
  // Filled by the pills' `onLayout`. The updater form matters there: several pills can report
  // before the next render, and each has to build on the edges of the others.
  const [leftEdges, setLeftEdges] = useState<Partial<Record<Id, number>>>({});
  const selectedEdge = leftEdges[selected];

  // The edge is undefined until the selected pill has been laid out, so a first selection far to
  // the right is scrolled to as soon as its edge arrives. A pill at 200 scrolls the row to 136;
  // one at 16 would give -48 and is held at 0.
  useEffect(() => {
    if (selectedEdge !== undefined) row.current?.scrollTo({ x: Math.max(0, selectedEdge - partInSight) });
  }, [selectedEdge]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.band}
      contentContainerStyle={styles.row}
    >
      {tabs.map(({ id, label }) => {
        const isSelected = id === selected;
        return (
          <PressableWithOnPressedStyle
            key={id}
            onPress={() => onTabPress(id)}
            onLayout={({ nativeEvent: { layout } }) => setLeftEdges((edges) => ({ ...edges, [id]: layout.x }))}
            onPressedColor={isSelected ? Colors.heavenBlue : Colors.deepOcean}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            hitSlop={{ top: 8, bottom: 8 }}
            style={[styles.pill, isSelected && styles.selected]}
            testID={`tab-button-${id}`}
          >
            <Text variant="labelBold" color={isSelected ? Colors.squidInk : Colors.white} numberOfLines={1}>
              {label}
            </Text>
          </PressableWithOnPressedStyle>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.squidInk },
  row: { gap: styleConsts.spacing8, paddingVertical: styleConsts.spacing12, paddingHorizontal: styleConsts.spacing16 },
  pill: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 100, borderWidth: 1, borderColor: Colors.white },
  selected: { backgroundColor: Colors.clearBlue, borderColor: Colors.clearBlue },
});
