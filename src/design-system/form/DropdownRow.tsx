import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { PressableWithOnPressedStyle } from '../pressable/PressableWithOnPressedStyle';
import { PreRedesignText } from '../typography/PreRedesignText';

export interface DropdownItem {
  value: string;
  /** Identity of the row among the rows. */
  key: string;
  label: string;
  /** Stands at the right end of the row. */
  extraValue?: string;
  isDisabled?: boolean;
}

interface DropdownRowProps {
  item: DropdownItem;
  isSelected: boolean;
  numberOfLines?: number;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

export function DropdownRow({ item, isSelected, numberOfLines, onPress, style }: DropdownRowProps) {
  const { label, extraValue, isDisabled } = item;
  const text = {
    color: isSelected && !isDisabled ? 'brand' : 'default',
    spacing: 'normal',
    numberOfLines,
  } as const;
  const content = (
    <>
      <PreRedesignText {...text} style={[!extraValue && styles.label, isDisabled && styles.struckThrough]}>
        {label}
      </PreRedesignText>
      {extraValue && (
        <PreRedesignText {...text} style={styles.extraValue}>
          {extraValue}
        </PreRedesignText>
      )}
    </>
  );

  if (isDisabled) return <View style={[styles.row, style, styles.disabled]}>{content}</View>;
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={PreRedesignColors.pressedItemGrey}
      accessibilityState={{ selected: isSelected }}
      style={[styles.row, style]}
    >
      {content}
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 12,
  },
  label: { flexShrink: 1, minWidth: 0 },
  extraValue: { flexShrink: 1, textAlign: 'right' },
  struckThrough: { textDecorationLine: 'line-through' },
  disabled: { backgroundColor: PreRedesignColors.grey },
});
