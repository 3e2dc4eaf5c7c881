/*
 * Turns the measurements of a quay and the needs of a traveller into one accessibility rating.
 * Some kinds of transport get a fixed answer, and a quay without measurements gets none. For the
 * others the profile is converted to metres, five sub-ratings are made, and the lowest score on
 * the chosen way into the vehicle becomes the total.
 */
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import {
  type AccessibilityRating,
  type CalculatedRating,
  MaxRatingValue,
  type QuaySubRating,
  RampReason,
  type RatingValue,
  SimpleRatingReason,
  type SubRatingCategory,
  UnknownRatingReason,
} from './AccessibilityRating';
import { hasNoAccessibilityInformation, type QuayAccessibility } from './QuayAccessibility';
import {
  type ProfileInMeters,
  quayHeightRating,
  quayWidthRating,
  rampHeightRating,
  rampWidthRating,
  vehicleHeightRating,
} from './subRatings';

export function calculateRating(quay: QuayAccessibility, profile: AccessibilityProfile): AccessibilityRating {
  const ratingValue = MaxRatingValue;
  // The kind of transport goes before the check for measurements: a metro without any still scores
  // 3, and a train gets no score even if its lift is known.
  if (quay.transportType === 'Ferry') return { ratingValue, simpleRatingReason: SimpleRatingReason.IS_FERRY };
  if (quay.transportType === 'Metro') return { ratingValue, simpleRatingReason: SimpleRatingReason.IS_METRO };
  if (quay.transportType === 'Train') return { unknownRatingReason: UnknownRatingReason.IS_TRAIN };
  if (hasNoAccessibilityInformation(quay)) return { unknownRatingReason: UnknownRatingReason.NO_INFORMATION };

  const needs = toMeters(profile);
  const subRatings = {
    quayHeight: quayHeightRating(quay, needs),
    quayWidth: quayWidthRating(quay, needs),
    vehicleHeight: vehicleHeightRating(quay, needs),
    rampWidth: rampWidthRating(quay),
    rampHeight: rampHeightRating(quay, needs),
  };
  return combineSubRatings(subRatings, profile.useRamp);
}

/**
 * The profile is in centimetres. A null maximum has to stay null, for null / 100 is 0, which would
 * turn "no limit" into the strictest one.
 */
function toMeters({ mobilityAid, neededWidth, maxStepHeight }: AccessibilityProfile): ProfileInMeters {
  return {
    mobilityAid,
    neededWidth: neededWidth / 100,
    maxStepHeight: maxStepHeight === null ? null : maxStepHeight / 100,
  };
}

/** A quay is as good as its worst point, on the better way into the vehicle. A tie goes to the ramp. */
function combineSubRatings(
  { quayHeight, quayWidth, vehicleHeight, rampHeight, rampWidth }: Record<SubRatingCategory, QuaySubRating>,
  useRamp: boolean,
): CalculatedRating {
  // The ramp needs both a gentle slope and enough room, so its weaker score counts: a step of 2
  // against a ramp of 3 and 2 is a tie.
  if (useRamp && vehicleHeight.ratingValue <= lowest([rampHeight, rampWidth])) {
    const subRatings = [quayHeight, quayWidth, rampHeight, rampWidth];
    return { ratingValue: lowest(subRatings), rampReason: RampReason.USE_RAMP, subRatings };
  }
  // The way that isn't used is left out, so a poor ramp can't lower the total of a good step.
  const subRatings = [quayHeight, quayWidth, vehicleHeight];
  const rampReason = useRamp ? RampReason.RAMP_NOT_NEEDED : RampReason.DOES_NOT_WANT_RAMP;
  return { ratingValue: lowest(subRatings), rampReason, subRatings };
}

function lowest(subRatings: QuaySubRating[]): RatingValue {
  return Math.min(...subRatings.map(({ ratingValue }) => ratingValue)) as RatingValue;
}
