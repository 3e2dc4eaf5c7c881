import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { CheckBox } from '@/design-system/form/CheckBox';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** Shown in place of the label. */
  children?: ReactNode;
}

/** A check box whose whole row can be pressed. Keys and screen readers meet only the box, and links beside it. */
export function CheckRow({ label, value, onValueChange, children }: Props) {
  return (
    <Pressable
      onPress={() => onValueChange(!value)}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={styles.row}
    >
      <CheckBox value={value} onValueChange={onValueChange} accessibilityLabel={label} />
      <View style={styles.texts}>
        {children ?? (
          <Text variant="labelBold" aria-hidden>
            {label}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.heavenBlue,
  },
  texts: { flex: 1, gap: styleConsts.spacing8 },
});
