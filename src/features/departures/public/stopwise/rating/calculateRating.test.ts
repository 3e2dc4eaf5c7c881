/*
 * Checks calculateRating and the spoken text built from its result, mostly with tables of cases.
 * The rate helper lays a few measurements over a roomy tram quay, so that a case names just what
 * it varies. One table walks each sub-score across its thresholds in steps of a millimetre, and
 * the next checks how sub-scores combine into a total and which way into the vehicle wins. The
 * last two tests cover the lengths in centimetres and the quays that get a fixed score, no score
 * or a worded reason.
 */
import { selectLanguage } from '@/localisation/selectLanguage';
import {
  type AccessibilityProfile,
  initialAccessibilityProfile as anyHeight,
  defaultAccessibilityProfiles,
} from '../profile/AccessibilityProfile';
import { type CalculatedRating, getRatingValueOrUndefined, type SubRatingCategory } from './AccessibilityRating';
import { calculateRating } from './calculateRating';
import type { QuayAccessibility } from './QuayAccessibility';
import { describeRating } from './ratingTexts';

type Measured = Partial<QuayAccessibility>;

const { electricWheelchair: electric, manualWheelchair: manual, walker, walkingStick } = defaultAccessibilityProfiles;
const bus = { transportType: 'Bus' } as const;
/**
 * Calling one of these helpers with undefined still sets the key, so spreading the result over the
 * usual quay erases the measurement there instead of keeping the usual one.
 */
const passage = (narrowestWidth?: number) => ({ narrowestWidth });
const atDoor = (narrowestBoardingAlightingWidth?: number) => ({ narrowestBoardingAlightingWidth });
const kerb = (kerbHeight?: number) => ({ kerbHeight });

/** A roomy tram quay without a slope, too low to roll in from without the ramp. */
function rate(measured: Measured, profile: AccessibilityProfile) {
  // On a tram floor of 0.29 this kerb leaves a step of 0.05. The electric wheelchair takes 0.02,
  // so its step scores 0 and the ramp wins even when the ramp scores 0 too. That keeps the ramp's
  // sub-scores in the result for the ramp cases.
  const usual = { transportType: 'Tram', ...kerb(0.24), ...passage(2), ...atDoor(2) } as const;
  // The cast holds as long as the cases stay with trams and buses that have something measured;
  // other quays return before there are sub-ratings.
  return calculateRating({ ...usual, ...measured }, profile) as CalculatedRating;
}

// biome-ignore format: one case a line
const cases: [SubRatingCategory, AccessibilityProfile, Measured, score: number, reason: string][] = [
  ['quayHeight', walkingStick, kerb(0.099), 3, 'kerbLowEnough'],
  ['quayHeight', walkingStick, kerb(0.1), 3, 'kerbEqual'],
  ['quayHeight', walkingStick, kerb(0.101), 2, 'kerbTooHigh'],
  ['quayHeight', walkingStick, kerb(0.11), 2, 'kerbTooHigh'],
  ['quayHeight', walkingStick, kerb(0.111), 1, 'kerbTooHigh'],
  ['quayHeight', walkingStick, kerb(0.12), 1, 'kerbTooHigh'],
  ['quayHeight', walkingStick, kerb(0.121), 0, 'kerbTooHigh'],
  ['quayHeight', walkingStick, kerb(0), 0, 'unknownKerbHeight'],
  ['quayHeight', anyHeight, kerb(0), 3, 'unknownKerbHeightNoMax'],
  ['quayHeight', anyHeight, kerb(0.4), 3, 'noMaxHeight'],
  ['quayHeight', electric, { hasRamp: true, hasLift: true }, 3, 'hasQuayRamp'],
  ['quayHeight', electric, { hasLift: true, hasStopPlaceAccessRoute: true }, 3, 'hasLift'],
  ['quayHeight', electric, { hasStopPlaceAccessRoute: true, heightWithEnvironment: 0 }, 3, 'hasAccessRoute'],
  ['quayHeight', electric, { heightWithEnvironment: 0 }, 3, 'isStreetLevel'],
  ['quayHeight', electric, { heightWithEnvironment: 0.01, hasRamp: false }, 0, 'kerbTooHigh'],

  ['quayWidth', electric, passage(0.85), 3, 'wideEnough'],
  ['quayWidth', electric, passage(0.849), 2, 'wideEnough'],
  ['quayWidth', electric, passage(0.8), 2, 'widthEqual'],
  ['quayWidth', electric, passage(0.799), 1, 'tooNarrow'],
  ['quayWidth', electric, passage(0.75), 1, 'tooNarrow'],
  ['quayWidth', electric, passage(0.749), 0, 'tooNarrow'],
  ['quayWidth', anyHeight, passage(undefined), 0, 'unknownWidth'],

  ['vehicleHeight', walker, kerb(0.241), 3, 'stepLowEnough'],
  ['vehicleHeight', walker, kerb(0.24), 3, 'stepEqual'],
  ['vehicleHeight', walker, kerb(0.239), 2, 'stepTooHigh'],
  ['vehicleHeight', walker, kerb(0.23), 2, 'stepTooHigh'],
  ['vehicleHeight', walker, kerb(0.229), 1, 'stepTooHigh'],
  ['vehicleHeight', walker, kerb(0.22), 1, 'stepTooHigh'],
  ['vehicleHeight', walker, kerb(0.219), 0, 'stepTooHigh'],
  ['vehicleHeight', walker, { ...bus, ...kerb(0.18) }, 3, 'stepEqual'],
  ['vehicleHeight', walker, { ...bus, ...kerb(0.31) }, 0, 'stepTooHigh'],
  ['vehicleHeight', walker, kerb(undefined), 0, 'unknownKerbHeight'],
  ['vehicleHeight', anyHeight, kerb(0), 3, 'unknownKerbHeightNoMax'],
  ['vehicleHeight', anyHeight, kerb(0.05), 3, 'noMaxHeight'],

  ['rampWidth', electric, atDoor(1.55), 3, 'wideEnough'],
  ['rampWidth', electric, atDoor(1.549), 2, 'wideEnough'],
  ['rampWidth', electric, atDoor(1.5), 2, 'widthEqual'],
  ['rampWidth', electric, atDoor(1.499), 1, 'tooNarrow'],
  ['rampWidth', electric, atDoor(1.3), 1, 'tooNarrow'],
  ['rampWidth', electric, atDoor(1.299), 0, 'tooNarrow'],
  ['rampWidth', electric, atDoor(undefined), 0, 'unknownWidth'],

  ['rampHeight', electric, kerb(0.188), 3, 'stepLowEnough'],
  ['rampHeight', electric, kerb(0.187), 3, 'stepEqual'],
  ['rampHeight', electric, kerb(0.186), 2, 'stepTooHigh'],
  ['rampHeight', electric, kerb(0.167), 2, 'stepTooHigh'],
  ['rampHeight', electric, kerb(0.166), 1, 'stepTooHigh'],
  ['rampHeight', electric, kerb(0.147), 1, 'stepTooHigh'],
  ['rampHeight', electric, kerb(0.146), 0, 'stepTooHigh'],
  ['rampHeight', manual, kerb(0.221), 3, 'stepEqual'],
  ['rampHeight', manual, kerb(0.22), 2, 'stepTooHigh'],
  ['rampHeight', electric, kerb(0), 0, 'unknownKerbHeight'],
];

// The title takes its placeholders in order, so the mobility aid stands in for the whole profile
// there, and the profile itself moves to the end, where no placeholder prints it.
test.each(cases.map(([category, profile, ...rest]) => [category, profile.mobilityAid, ...rest, profile] as const))(
  '%s with %s and %j scores %i: %s',
  (category, _, measured, ratingValue, reason, profile) => {
    // A result lists just the way in that was chosen. If a case makes the other way win, nothing
    // is found here and the match fails, even if the score itself would be right.
    const subRating = rate(measured, profile).subRatings.find((one) => one.category === category);
    expect(subRating).toMatchObject({ ratingValue, reason });
  },
);

// With a kerb of 0.26 the tram step is 0.03, which is 0.01 too much for the electric wheelchair
// and scores 2. A door width of 1.6 gives the ramp a 3, so it wins; a width of 1.5 gives it a 2,
// which is the tie. With a kerb of 0.28 the step is 0.01 and scores 3, while a width of 1.2 gives
// the ramp a 0.
test.each([
  ['the ramp where it is better', electric, { ...kerb(0.26), ...atDoor(1.6) }, 3, 'useRamp'],
  ['the ramp at a tie', electric, { ...kerb(0.26), ...atDoor(1.5) }, 2, 'useRamp'],
  ['the step where that is better', electric, { ...kerb(0.28), ...atDoor(1.2) }, 3, 'rampNotNeeded'],
  ['the step for whoever wants no ramp', walker, kerb(0.2), 0, 'rampNotWanted'],
  ['the worst point', electric, passage(0.76), 1, 'useRamp'],
])('the total takes %s', (_, profile, measured, ratingValue, rampReason) => {
  // The quay's own ramp lifts quayHeight to 3. Otherwise these kerbs, far above what the profiles
  // can climb, would pull every total down to 0.
  expect(rate({ hasRamp: true, ...measured }, profile)).toMatchObject({ ratingValue, rampReason });
});

// The sign tells the direction: a negative difference is a shortfall, a positive one is room to
// spare. The bus floor at 0.23 and the kerb at 0.18 give the step of 5, and 10.3 - 5 leaves 5.3.
// The order of the sub-ratings is checked as well.
test('sub-scores carry their lengths in centimetres', () => {
  const { subRatings } = rate({ ...bus, ...kerb(0.18), ...passage(0.9), ...atDoor(1.4) }, electric);
  expect(subRatings.map((one) => [one.category, one.value, one.profileValue, one.difference])).toEqual([
    ['quayHeight', 18, 2, -16],
    ['quayWidth', 90, 80, 10],
    ['rampHeight', 5, 10.3, 5.3],
    ['rampWidth', 140, 150, -10],
  ]);
});

// A lift that is known to be absent counts as information, so that quay scores 0 instead of having
// no score. In the last case the width falls 3.5 cm short of 70 and scores 1, while the lift and
// the level floor score 3; the pattern allows no second sentence, because just the worst point may
// be told.
test.each<[QuayAccessibility, number | undefined, RegExp]>([
  [{ transportType: 'Metro' }, 3, /^Accessibility score 3 out of 3\. Metros/],
  [{ transportType: 'Ferry' }, 3, /^Accessibility score 3 out of 3\. Ferries/],
  [{ transportType: 'Train', hasLift: true }, undefined, /^No accessibility score\. .*train platforms/],
  [{ ...bus, kerbHeight: undefined }, undefined, /^No accessibility score\. .*this stop yet/],
  [{ ...bus, hasLift: false }, 0, /^Accessibility score 0 out of 3\. The height of the stop is unknown/],
  [{ ...bus, hasLift: true, ...kerb(0.23), ...passage(0.665) }, 1, /1 out of 3\. The stop is 3\.5 cm narrower[^.]*\.$/],
])('%j scores %s and says why', (quay, score, words) => {
  // The patterns below are English, so the language has to be set before the rating is described.
  selectLanguage('en');
  const rating = calculateRating(quay, walker);
  expect(getRatingValueOrUndefined(rating)).toBe(score);
  expect(describeRating(rating)).toMatch(words);
});
