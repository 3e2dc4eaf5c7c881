/*
 * Draws one row for a quay: the icon of its transport type on a card, its name with up to two
 * lines of description, and its score at the right. It holds no state and fetches nothing, so
 * everything shown comes from the quay and, where given, the list it belongs to.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { Quay } from '../quays/Quay';
import {
  getQuayDirectionDescription,
  getQuayIdentifyingDescription,
  getQuayIdentifyingDescriptionFromGroup,
} from '../quays/quayDescriptions';
import { hasRating } from '../rating/AccessibilityRating';
import { describeRating } from '../rating/ratingTexts';
import { SpokenScoreIcon } from './SpokenScoreIcon';

export interface QuaySummaryProps {
  quay: Quay;
  /** All quays of its stop, where they are known. */
  allQuays?: readonly Quay[];
}

/** Which quay it is, and its score. */
export function QuaySummary({ quay, allQuays }: QuaySummaryProps) {
  // Tested with hasRating before its value is read, so a quay without a rating gets no score icon
  // and no spoken label for one.
  const rating = quay.accessibilityRating;
  // With the list at hand, the description can depend on the other quays; without it, the quay has
  // to be described on its own.
  const identification = allQuays
    ? getQuayIdentifyingDescriptionFromGroup(allQuays, quay)
    : getQuayIdentifyingDescription(quay);
  // Shown only when it differs from the identification, so the same words never stand twice under
  // the name.
  const direction = getQuayDirectionDescription(quay);
  return (
    <View style={styles.row}>
      <Card backgroundColor={Colors.heavenBlue}>
        <TransportTypeIcon transportType={quay.transportType} fill={Colors.squidInk} style={iconSizeStyles.large} />
      </Card>
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" maxFontSizeMultiplier={1.3}>
          {quay.name}
        </Text>
        {identification ? <Text variant="label">{identification}</Text> : null}
        {direction && direction !== identification ? <Text variant="label">{direction}</Text> : null}
      </View>
      {hasRating(rating) && (
        <SpokenScoreIcon score={rating.ratingValue} label={describeRating(rating)} style={iconSizeStyles.extraLarge} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
});
