/** In the order in which they are offered. */
export const mobilityAids = [
  'electricWheelchair',
  'mobilityScooter',
  'manualWheelchair',
  'walker',
  'walkingStick',
  'noAid',
] as const;

/**
 * Derived from the list, so an aid added there fails to compile until it has a default profile
 * below.
 */
export type MobilityAid = (typeof mobilityAids)[number];

/** What a traveller needs of a quay. Lengths are whole centimetres. */
export interface AccessibilityProfile {
  mobilityAid: MobilityAid;
  neededWidth: number;
  /** Null: the height doesn't matter. */
  maxStepHeight: number | null;
  useRamp: boolean;
}

/**
 * Choosing an aid can replace the whole profile by its entry, so each entry repeats its own key as
 * `mobilityAid`.
 */
export const defaultAccessibilityProfiles: Record<MobilityAid, AccessibilityProfile> = {
  electricWheelchair: { mobilityAid: 'electricWheelchair', neededWidth: 80, maxStepHeight: 2, useRamp: true },
  mobilityScooter: { mobilityAid: 'mobilityScooter', neededWidth: 80, maxStepHeight: 2, useRamp: true },
  manualWheelchair: { mobilityAid: 'manualWheelchair', neededWidth: 75, maxStepHeight: 2, useRamp: true },
  walker: { mobilityAid: 'walker', neededWidth: 70, maxStepHeight: 5, useRamp: false },
  walkingStick: { mobilityAid: 'walkingStick', neededWidth: 50, maxStepHeight: 10, useRamp: false },
  noAid: { mobilityAid: 'noAid', neededWidth: 40, maxStepHeight: 15, useRamp: false },
};

/**
 * Not the same as choosing `noAid`: that limits the step to 15, while this starting profile has no
 * limit.
 */
export const initialAccessibilityProfile: AccessibilityProfile = {
  ...defaultAccessibilityProfiles.noAid,
  maxStepHeight: null,
};

/**
 * Ascending, with "no limit" last. The heights of the default profiles and of the initial one all
 * occur here.
 */
export const maxStepHeights = [2, 5, 10, 15, null] as const;

/**
 * 5 gives `cm5` and null gives `any`. The literal types survive, so the result can serve as a
 * checked key.
 */
export function maxStepHeightLabel(height: (typeof maxStepHeights)[number]) {
  return height === null ? 'any' : (`cm${height}` as const);
}
