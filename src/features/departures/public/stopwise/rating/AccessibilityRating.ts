/*
 * Defines the outcomes of rating a quay and the guards that tell them apart. A rating is either
 * calculated from sub-ratings, a full score given for a simple reason, or unknown with a reason.
 * The three share no tag field, so the guards look for a property that only the wanted forms have.
 * Adding such a property to another form would break them.
 */
import type {
  QuayHeightReason,
  QuayWidthReason,
  RampHeightReason,
  RampWidthReason,
  VehicleHeightReason,
} from './reasons';

export const MinRatingValue = 0;
export const MaxRatingValue = 3;

/** 0 is a score like the others: never test one for truth. */
export type RatingValue = 0 | 1 | 2 | 3;

export enum RampReason {
  USE_RAMP = 'useRamp',
  RAMP_NOT_NEEDED = 'rampNotNeeded',
  DOES_NOT_WANT_RAMP = 'rampNotWanted',
}

export enum SimpleRatingReason {
  IS_FERRY = 'isFerry',
  IS_METRO = 'isMetro',
}

export enum UnknownRatingReason {
  IS_TRAIN = 'isTrain',
  NO_INFORMATION = 'noInformation',
}

/**
 * Maps each category to its own kind of reason; the category names are derived from these keys.
 */
interface Reasons {
  quayHeight: QuayHeightReason;
  quayWidth: QuayWidthReason;
  vehicleHeight: VehicleHeightReason;
  rampWidth: RampWidthReason;
  rampHeight: RampHeightReason;
}

export type SubRatingCategory = keyof Reasons;

/** One of the things that a quay is judged on. Lengths are centimetres. */
export interface QuaySubRating<Category extends SubRatingCategory = SubRatingCategory> {
  /**
   * With a specific category, `reason` has that category's type. With the default parameter it is
   * the union of all, and checking `category` doesn't narrow it.
   */
  category: Category;
  ratingValue: RatingValue;
  reason: Reasons[Category];
  /** What was measured. */
  value?: number;
  /** What that was compared with. */
  profileValue?: number;
  /** Positive where the quay is better than required. */
  difference?: number;
}

export interface CalculatedRating {
  ratingValue: RatingValue;
  rampReason: RampReason;
  subRatings: QuaySubRating[];
}

/**
 * Has no sub-ratings, so there is nothing to break down; the score is fixed at 3.
 */
export interface SimpleRating {
  ratingValue: typeof MaxRatingValue;
  simpleRatingReason: SimpleRatingReason;
}

export interface UnknownRating {
  unknownRatingReason: UnknownRatingReason;
}

export type AccessibilityRating = CalculatedRating | SimpleRating | UnknownRating;

export function isCalculatedRating(rating?: AccessibilityRating): rating is CalculatedRating {
  return rating !== undefined && 'subRatings' in rating;
}

export function isSimpleRating(rating?: AccessibilityRating): rating is SimpleRating {
  return rating !== undefined && 'simpleRatingReason' in rating;
}

/**
 * Tests that the property exists, not its value, so a score of 0 counts as a rating.
 */
export function hasRating(rating?: AccessibilityRating): rating is CalculatedRating | SimpleRating {
  return rating !== undefined && 'ratingValue' in rating;
}

/**
 * True for undefined too, so check for that before reading the reason.
 */
export function isUnknownRating(rating?: AccessibilityRating): rating is UnknownRating | undefined {
  return !hasRating(rating);
}

/**
 * A calculated 0 comes back as 0, an unknown rating as undefined; compare with undefined to tell
 * them apart.
 */
export function getRatingValueOrUndefined(rating?: AccessibilityRating): RatingValue | undefined {
  return hasRating(rating) ? rating.ratingValue : undefined;
}
