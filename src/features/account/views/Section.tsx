/*
 * Puts a heading above a card that holds the children. The heading stays outside the card and has
 * the header role, so that a screen reader announces it as one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { accountStyles } from './accountStyles';

/** A card under a heading. */
export function Section({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View style={flexStyles.gap8}>
      <Text variant="heading5" accessibilityRole="header">
        {heading}
      </Text>
      <Card style={accountStyles.card}>{children}</Card>
    </View>
  );
}
