/*
 * Looks up one quay in the query's list and shows its accessibility score as a button that hands
 * the whole quay to the caller. It shows a spinner while the list loads, and nothing when the list
 * failed, the quay isn't in it or it has no score.
 */
import { ScoreIcon } from '@/design-system/icons/ScoreIcon';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { formatString } from '@/localisation/v2/formatString';
import type { Quay } from '../../public/stopwise/quays/Quay';
import type { QuaysQuery } from '../../public/stopwise/quays/quayQueries';
import { getRatingValueOrUndefined } from '../../public/stopwise/rating/AccessibilityRating';
import { getRatingReasonText } from '../../public/stopwise/rating/ratingTexts';

interface Props {
  quaysResult: QuaysQuery;
  quayCode?: string;
  /** With the placeholder "score". */
  accessibilityLabel: string;
  onPress(quay: Quay): void;
}

/** The score of the quay at which a trip calls. */
export function StopwiseScoreView({ quaysResult, quayCode, accessibilityLabel, onPress }: Props) {
  // Comes before the pending check, so a trip without a quay code doesn't show a spinner for a
  // score that can't follow.
  if (!quayCode || quaysResult.isError) return null;
  if (quaysResult.isPending) return <Spinner />;
  const quay = quaysResult.data.find(({ id }) => id === quayCode);
  const score = getRatingValueOrUndefined(quay?.accessibilityRating);
  // Compared with undefined rather than tested for truth, so a score of 0 would still be shown.
  if (!quay || score === undefined) return null;

  // Trimmed because a full stop and the reason for the rating are joined on directly below.
  const label = formatString(accessibilityLabel, { score }).trim();
  return (
    <Pressable
      onPress={() => onPress(quay)}
      hitSlop={10}
      accessibilityLabel={`${label}. ${getRatingReasonText(quay.accessibilityRating)}`}
    >
      <ScoreIcon score={score} style={iconSizeStyles.large} />
    </Pressable>
  );
}
