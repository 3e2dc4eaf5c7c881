/*
 * Draws the coloured card around a group of options, with the same space between its children. The
 * heading is marked as a header for screen readers; without one the children stand alone.
 */
import type { PropsWithChildren } from 'react';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

export function OptionsCard({ heading, children }: PropsWithChildren<{ heading?: string }>) {
  return (
    <Card backgroundColor={Colors.clearBlue} padding={styleConsts.spacing16} style={flexStyles.gap8}>
      {heading ? (
        <Text variant="heading5" accessibilityRole="header">
          {heading}
        </Text>
      ) : null}
      {children}
    </Card>
  );
}
