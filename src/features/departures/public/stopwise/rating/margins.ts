import { round } from '@/app/formatting/numbers';
import { MaxRatingValue, type RatingValue } from './AccessibilityRating';
import type { Domain } from './VelunoConstants';

/** The score of a margin in metres. A threshold belongs to the band above it. */
export function toRating(difference: number, domain: Domain): RatingValue {
  // Without rounding, 0.02 - 0.03 would fall just below -0.01.
  const margin = round(difference, 4);
  const band = domain.findIndex((threshold) => margin < threshold);
  return band === -1 ? MaxRatingValue : (band as RatingValue);
}

export function pickDiffReason<Reason>(
  difference: number,
  below: Reason,
  equal: Reason,
  above: Reason,
  tolerance = 0.0001,
): Reason {
  if (Math.abs(difference) < tolerance) return equal;
  return difference < 0 ? below : above;
}
