/*
 * Puts a title and a control on one line. The title takes the free width and wraps to two lines at
 * most, which pushes the control to the end.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';

/** A title with its control at the end. */
export function OptionRow({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
      <Text variant="paragraphBold" numberOfLines={2} style={flexStyles.flex1}>
        {title}
      </Text>
      {children}
    </View>
  );
}
