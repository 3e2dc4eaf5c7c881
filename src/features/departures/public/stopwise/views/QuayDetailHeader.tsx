/*
 * Shows the summary of a quay in a card and, where it applies, a line on whether to use the
 * vehicle's ramp.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { isCalculatedRating, RampReason } from '../rating/AccessibilityRating';
import { QuaySummary, type QuaySummaryProps } from './QuaySummary';

export function QuayDetailHeader({ quay, allQuays, style }: QuaySummaryProps & { style?: StyleProp<ViewStyle> }) {
  // Only a calculated rating has a ramp reason, so the type is checked before the reason is read.
  // Travellers who don't want a ramp get no line about it.
  const rating = quay.accessibilityRating;
  return (
    <Card padding={styleConsts.spacing12} style={[flexStyles.gap8, style]}>
      <QuaySummary quay={quay} allQuays={allQuays} />
      {isCalculatedRating(rating) && rating.rampReason !== RampReason.DOES_NOT_WANT_RAMP && (
        <Text variant="labelBold">{i18n.stopwise.quayAccessibility.ramp[rating.rampReason]}</Text>
      )}
    </Card>
  );
}
