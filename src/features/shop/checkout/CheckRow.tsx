/*
 * Wraps the check box of the design system in one fixed look, and passes value and onValueChange
 * through untouched.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { CheckBoxRow } from '@/design-system/form/CheckBoxRow';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  /**
   * Goes to the box as its text even when children take its place on the screen. The visible copy
   * is hidden from screen readers, so the label isn't offered to them twice.
   */
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** Shown in place of the label. */
  children?: ReactNode;
}

/** A check box on the light-blue ground that it has throughout the checkout. */
export function CheckRow({ label, children, ...box }: Props) {
  // Only null or undefined children bring the label back; an array of children, even one that
  // draws nothing, does not.
  return (
    <CheckBoxRow {...box} text={label} style={styles.row}>
      <View style={styles.texts}>
        {children ?? (
          <Text variant="labelBold" aria-hidden>
            {label}
          </Text>
        )}
      </View>
    </CheckBoxRow>
  );
}

const styles = StyleSheet.create({
  row: { padding: styleConsts.spacing8, borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.clearBlue },
  texts: { flex: 1, gap: styleConsts.spacing8 },
});
