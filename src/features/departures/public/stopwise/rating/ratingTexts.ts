import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import {
  type AccessibilityRating,
  isSimpleRating,
  isUnknownRating,
  MaxRatingValue,
  type QuaySubRating,
  type RatingValue,
} from './AccessibilityRating';

/** "The stop is 24 cm higher than …" */
export function getSubRatingReasonText({ category, reason, value, profileValue, difference }: QuaySubRating): string {
  const texts: Record<string, string> = i18n.stopwise.quayAccessibility[category];
  return formatString(texts[reason], { value, profileValue, difference: difference && Math.abs(difference) }).trim();
}

/** What the score's picture says, for whoever doesn't see it. */
export function getScoreText(score: RatingValue): string {
  return formatString(i18n.stopwise.quayAccessibility.scoreIcon.inWords, { score, best: MaxRatingValue });
}

/** Why the total is what it is: by its worst points. */
export function getRatingReasonText(rating: AccessibilityRating): string {
  const texts = i18n.stopwise.quayAccessibility;
  if (isUnknownRating(rating)) return texts.noAccessibilityRatingReason[rating.unknownRatingReason];
  if (isSimpleRating(rating)) return texts.simpleRatingReason[rating.simpleRatingReason];
  if (rating.ratingValue === MaxRatingValue) return texts.scoreIcon.suitsProfile;
  return rating.subRatings
    .filter(({ ratingValue }) => ratingValue === rating.ratingValue)
    .map(getSubRatingReasonText)
    .join(' ');
}

/** The score with its reason, for a screen reader. */
export function describeRating(rating: AccessibilityRating): string {
  const score = isUnknownRating(rating)
    ? i18n.stopwise.quayAccessibility.noAccessibilityRating
    : getScoreText(rating.ratingValue);
  return `${score}. ${getRatingReasonText(rating)}`;
}
