import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '../pressable/Pressable';
import { flexStyles } from '../style/flexStyles';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';
import { CheckBox } from './CheckBox';

interface CheckBoxRowProps {
  text: string;
  value: boolean;
  onValueChange(value: boolean): void;
  /** Shown in place of the text, which stays the box's name. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A check box that its text ticks too. Keyboard and screen reader meet the box alone. */
export function CheckBoxRow({ text, value, onValueChange, children, style, testID }: CheckBoxRowProps) {
  return (
    <Pressable
      onPress={() => onValueChange(!value)}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={[styles.row, style]}
      testID={testID}
    >
      <CheckBox value={value} onValueChange={onValueChange} accessibilityLabel={text} />
      {children ?? (
        <Text variant="paragraphBold" style={flexStyles.shrink1} aria-hidden>
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, minHeight: 44 },
});
