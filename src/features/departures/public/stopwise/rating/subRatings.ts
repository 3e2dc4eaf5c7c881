/*
 * Gives one quay a score from 0 to 3 for each category, together with the reason and the lengths
 * to show. Each rating function first settles the cases that need no comparison, such as an
 * unknown length or a traveller without a maximum, and then compares a length with its limit. They
 * share the builders from scoresOf, which work out a margin that is negative when the quay falls
 * short and leave the score and the reason to toRating and pickDiffReason. Calculations stay in
 * metres; results carry centimetres.
 */
import { degToRad, metersToRoundedCm, round } from '@/app/formatting/numbers';
import type { MobilityAid } from '../profile/AccessibilityProfile';
import { MaxRatingValue, MinRatingValue, type QuaySubRating, type SubRatingCategory } from './AccessibilityRating';
import { pickDiffReason, toRating } from './margins';
import type { QuayAccessibility } from './QuayAccessibility';
import { QuayHeightReason, QuayWidthReason, RampHeightReason, RampWidthReason, VehicleHeightReason } from './reasons';
import { isVehicleWithHeight, VelunoConstants } from './VelunoConstants';

export interface ProfileInMeters {
  mobilityAid?: MobilityAid;
  neededWidth: number;
  /**
   * Null means that any height will do, which differs from 0.
   */
  maxStepHeight: number | null;
}

/** Can the traveller get onto the quay? */
export function quayHeightRating(quay: QuayAccessibility, { maxStepHeight }: ProfileInMeters) {
  const { best, worst, atMost } = scoresOf('quayHeight');
  const Reason = QuayHeightReason;
  const kerb = quay.kerbHeight;
  // These ways avoid the kerb, so they come before any look at its height. The first that applies
  // supplies the reason: a quay with both a ramp and a lift reports the ramp.
  if (quay.hasRamp) return best(Reason.HAS_QUAY_RAMP);
  if (quay.hasLift) return best(Reason.HAS_LIFT);
  if (quay.hasStopPlaceAccessRoute) return best(Reason.HAS_ACCESS_ROUTE);
  // Compared strictly with 0, because undefined means unknown and must go on to the kerb.
  if (quay.heightWithEnvironment === 0) return best(Reason.IS_STREET_LEVEL);
  if (maxStepHeight === null) {
    // A kerb of 0 counts as unmeasured, just like undefined, so no value is passed on to be shown.
    return kerb ? best(Reason.NO_MAX_HEIGHT, kerb) : best(Reason.UNKNOWN_KERB_HEIGHT_NO_MAX_HEIGHT);
  }
  if (!kerb) return worst(Reason.UNKNOWN_KERB_HEIGHT);
  // With a maximum of 0.10, a kerb of 0.101 has a margin of -0.001, which scores 2 with the reason
  // KERB_TOO_HIGH.
  return atMost(kerb, maxStepHeight, [Reason.KERB_TOO_HIGH, Reason.KERB_EQUAL_TO_PROFILE, Reason.KERB_LOW_ENOUGH]);
}

/** Can the traveller move across it? */
export function quayWidthRating({ narrowestWidth }: QuayAccessibility, { neededWidth }: ProfileInMeters) {
  const { worst, atLeast } = scoresOf('quayWidth');
  const Reason = QuayWidthReason;
  if (!narrowestWidth) return worst(Reason.UNKNOWN_NARROWEST_WIDTH);
  // Score and reason have their own thresholds: 0.849 where 0.80 is needed leaves 0.049, which is
  // WIDE_ENOUGH but scores 2, since a 3 takes 0.05.
  return atLeast(narrowestWidth, neededWidth, [Reason.TOO_NARROW, Reason.WIDTH_EQUAL_TO_PROFILE, Reason.WIDE_ENOUGH]);
}

/** Can the traveller step from the kerb into the vehicle? */
export function vehicleHeightRating(
  { transportType, kerbHeight }: QuayAccessibility,
  { maxStepHeight }: ProfileInMeters,
) {
  const { best, worst, atMost } = scoresOf('vehicleHeight');
  const Reason = VehicleHeightReason;
  if (!isVehicleWithHeight(transportType)) return worst(Reason.UNKNOWN_TRANSPORT_MODE);
  if (!kerbHeight) {
    return maxStepHeight === null ? best(Reason.UNKNOWN_KERB_HEIGHT_NO_MAX_HEIGHT) : worst(Reason.UNKNOWN_KERB_HEIGHT);
  }
  // A floor below the kerb is a step as well: a bus at 0.23 beside a kerb of 0.31 gives 0.08.
  const step = Math.abs(VelunoConstants.vehicleHeight[transportType] - kerbHeight);
  if (maxStepHeight === null) return best(Reason.NO_MAX_HEIGHT, step);
  return atMost(step, maxStepHeight, [Reason.STEP_TOO_HIGH, Reason.STEP_EQUAL_TO_PROFILE, Reason.STEP_LOW_ENOUGH]);
}

/** Is there room to put the vehicle's ramp down? */
export function rampWidthRating({ narrowestBoardingAlightingWidth: width }: QuayAccessibility) {
  const { worst, atLeast } = scoresOf('rampWidth');
  const Reason = RampWidthReason;
  const required = VelunoConstants.requiredWidthForRamp;
  // The required width is the same for everyone, so it can be shown even when the quay's own width
  // is unknown.
  if (!width) return { ...worst(Reason.UNKNOWN_BOARDING_POSITION_WIDTH), profileValue: metersToRoundedCm(required) };
  return atLeast(width, required, [
    Reason.WIDTH_LESS_THAN_REQUIRED,
    Reason.WIDTH_EQUAL_TO_REQUIRED,
    Reason.WIDTH_WIDE_ENOUGH,
  ]);
}

/** Does the ramp lie flat enough for the traveller's aid? */
export function rampHeightRating({ transportType, kerbHeight }: QuayAccessibility, { mobilityAid }: ProfileInMeters) {
  const { worst, atMost } = scoresOf('rampHeight');
  const Reason = RampHeightReason;
  if (!isVehicleWithHeight(transportType)) return worst(Reason.UNKNOWN_TRANSPORT_MODE);
  if (!mobilityAid) return worst(Reason.UNDEFINED_MOBILITY_AID);
  if (!kerbHeight) return worst(Reason.UNKNOWN_KERB_HEIGHT);
  const { maxRampAngle, minRampLength, vehicleHeight } = VelunoConstants;
  // The ramp is the slanted side of a triangle, so its rise is the sine of the angle times its
  // length. For 7.1 degrees that is 0.1236 * 0.83 = 0.103, for 4.8 degrees 0.069. Rounding to
  // millimetres lets a step of exactly 0.103 count as equal.
  const highestRise = round(Math.sin(degToRad(maxRampAngle[mobilityAid])) * minRampLength, 3);
  const step = Math.abs(kerbHeight - vehicleHeight[transportType]);
  return atMost(step, highestRise, [Reason.STEP_TOO_HIGH, Reason.STEP_EQUAL, Reason.STEP_LOW_ENOUGH]);
}

/** The ways to come to a sub-score of one category, from lengths in metres. */
function scoresOf<Category extends SubRatingCategory>(category: Category) {
  type SubRating = QuaySubRating<Category>;
  type Reason = SubRating['reason'];
  // The order must match the below, equal and above of pickDiffReason, as the tuple is spread into
  // its parameters.
  type Reasons = [short: Reason, equal: Reason, ample: Reason];

  // Score and reason come from the margin in metres, before it is rounded to centimetres for
  // display.
  const compare = (measured: number, limit: number, margin: number, reasons: Reasons): SubRating => ({
    category,
    ratingValue: toRating(margin, VelunoConstants.domains[category]),
    reason: pickDiffReason(margin, ...reasons),
    value: metersToRoundedCm(measured),
    profileValue: metersToRoundedCm(limit),
    difference: metersToRoundedCm(margin) || 0, // never -0
  });

  return {
    // The value is left out only when it is undefined, so a step of 0 is still reported.
    best: (reason: Reason, measured?: number): SubRating => ({
      category,
      ratingValue: MaxRatingValue,
      reason,
      ...(measured !== undefined && { value: metersToRoundedCm(measured) }),
    }),
    worst: (reason: Reason): SubRating => ({ category, ratingValue: MinRatingValue, reason }),
    // For a maximum, staying under the limit gives the positive margin; for a minimum, exceeding
    // it does. The same domains and order of reasons therefore serve both.
    atMost: (measured: number, limit: number, reasons: Reasons) => compare(measured, limit, limit - measured, reasons),
    atLeast: (measured: number, limit: number, reasons: Reasons) => compare(measured, limit, measured - limit, reasons),
  };
}
