/*
 * Explains the rating of a quay in cards, with a different layout for each of the three kinds of
 * rating. A calculated rating gets a card for each sub-rating, with a score, a reason and a link
 * to more information. A simple or unknown rating gets a single card. They all use RatingCard,
 * which shapes the corners so that the cards read as one block, and the texts come from the
 * functions in ratingTexts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { accessibilityInfoTypeFromSubRatingCategory } from '../AccessibilityInfoType';
import type { Quay } from '../quays/Quay';
import {
  type CalculatedRating,
  isCalculatedRating,
  isSimpleRating,
  type QuaySubRating,
  type RatingValue,
  type SimpleRating,
  SimpleRatingReason,
  type UnknownRating,
} from '../rating/AccessibilityRating';
import { getRatingReasonText, getSubRatingReasonText } from '../rating/ratingTexts';
import { SpokenScoreIcon } from './SpokenScoreIcon';

/** Why a quay has its score: the cards that go on below its header. */
export function QuayRatingView({ quay: { accessibilityRating: rating } }: { quay: Quay }) {
  // The two checks narrow the type, so what is left for the last line can only be an unknown
  // rating.
  if (isCalculatedRating(rating)) return <CalculatedRatingDetails rating={rating} />;
  if (isSimpleRating(rating)) return <SimpleRatingDetails rating={rating} />;
  return <UnknownRatingDetails rating={rating} />;
}

/**
 * Cards keep the order of the sub-ratings: the quay's height and width first, then the way into
 * the vehicle. A category occurs at most once in a rating, which makes it fit to be the key.
 */
function CalculatedRatingDetails({ rating: { subRatings } }: { rating: CalculatedRating }) {
  return (
    <View style={flexStyles.gap2}>
      {subRatings.map((subRating, index) => (
        <SubRatingDetails key={subRating.category} subRating={subRating} isLast={index === subRatings.length - 1} />
      ))}
    </View>
  );
}

function SubRatingDetails({ subRating, isLast }: { subRating: QuaySubRating; isLast: boolean }) {
  const navigator = useAppNavigator();
  const { category, reason, ratingValue } = subRating;
  // The title also goes into the accessibility label of the link, because its visible text is the
  // same on each card and wouldn't tell a screen reader user which subject it opens.
  const { title } = i18n.stopwise.quayAccessibility[category];
  return (
    <RatingCard isLast={isLast}>
      <View style={styles.heading}>
        <ScoredTitle title={title} score={ratingValue} />
        <InfoLink
          text={i18n.general.info}
          accessibilityLabel={`${i18n.general.info}: ${title}`}
          onPress={() => navigator.showAccessibilityInfo(accessibilityInfoTypeFromSubRatingCategory(category))}
          testID={`${category}-pressable`}
        />
      </View>
      <Text variant="label" testID={`${category}-${reason}-text`}>
        {getSubRatingReasonText(subRating)}
      </Text>
    </RatingCard>
  );
}

/**
 * Metro and ferry quays come here. Just the metro gets a button to the disruptions, and its label
 * is kept among the texts for quayHeight.
 */
function SimpleRatingDetails({ rating }: { rating: SimpleRating }) {
  const navigator = useAppNavigator();
  return (
    <RatingCard isLast>
      <ScoredTitle title={i18n.stopwise.quayAccessibility.accessibility} score={rating.ratingValue} />
      <Text variant="label" testID={`${rating.simpleRatingReason}-text`}>
        {getRatingReasonText(rating)}
      </Text>
      {rating.simpleRatingReason === SimpleRatingReason.IS_METRO && (
        <TextButton
          variant="secondary"
          size="small"
          text={i18n.stopwise.quayAccessibility.quayHeight.openDisruptions}
          onPress={() => navigator.navigateToDisruptions()}
          style={styles.button}
          testID="open-disruptions"
        />
      )}
    </RatingCard>
  );
}

/**
 * This kind of rating has no score, so a plain heading takes the place of ScoredTitle.
 */
function UnknownRatingDetails({ rating }: { rating: UnknownRating }) {
  return (
    <RatingCard isLast>
      <Text variant="labelBold">{i18n.stopwise.quayAccessibility.noAccessibilityRating}</Text>
      <Text variant="label" testID={`${rating.unknownRatingReason}-text`}>
        {getRatingReasonText(rating)}
      </Text>
    </RatingCard>
  );
}

function ScoredTitle({ title, score }: { title: string; score: RatingValue }) {
  return (
    <View style={styles.title}>
      <Text variant="labelBold" style={flexStyles.shrink1}>
        {title}
      </Text>
      <SpokenScoreIcon score={score} />
    </View>
  );
}

/**
 * The top corners are square because something always joins on above: the header or another card.
 * The bottom ones are square unless the card is the last, so of three cards only the third is
 * rounded off below.
 */
function RatingCard({ isLast, children }: { isLast: boolean; children: ReactNode }) {
  return (
    <Card padding={styleConsts.spacing12} style={[styles.card, !isLast && styles.squareBottom]}>
      {children}
    </Card>
  );
}

/**
 * Both the title row and the text inside it may shrink, so a long title wraps instead of pushing
 * the score icon or the info link out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing4, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  button: { alignSelf: 'flex-start', marginTop: styleConsts.spacing4 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: styleConsts.spacing16 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: styleConsts.spacing8 },
});
