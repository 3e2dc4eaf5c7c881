/*
 * Stacks a bold label and the given field with a fixed gap, so that callers pass the field alone
 * and add no spacing between the two.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';

interface Props {
  label: ReactNode;
  children: ReactNode;
}

/** A bold label above a field. */
export function FieldEntry({ label, children }: Props) {
  return (
    <View style={flexStyles.gap4}>
      <Text variant="labelBold">{label}</Text>
      {children}
    </View>
  );
}
