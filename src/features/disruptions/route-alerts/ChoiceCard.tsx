/*
 * Frames one question about the route alerts: a title that screen readers announce as a header,
 * the question beneath it, and whatever controls the caller nests inside. The card knows nothing
 * of the answers.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

export function ChoiceCard({ title, question, children }: PropsWithChildren<{ title: string; question: string }>) {
  return (
    <Card padding={styleConsts.spacing16} style={flexStyles.gap12}>
      <View>
        <Text variant="heading5" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="label">{question}</Text>
      </View>
      {children}
    </Card>
  );
}
