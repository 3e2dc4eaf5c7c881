import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';

export function LabelledField({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View style={flexStyles.gap8}>
      <Text variant="paragraphBold">{label}</Text>
      {children}
    </View>
  );
}
