import type { SubRatingCategory } from './rating/AccessibilityRating';

/** What an explanation is about: the total score, or one of the sub-scores. */
export enum AccessibilityInfoType {
  rating = 'rating',
  quayHeight = 'quayHeight',
  quayWidth = 'quayWidth',
  vehicleHeight = 'vehicleHeight',
  rampWidth = 'rampWidth',
  rampHeight = 'rampHeight',
}

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    AccessibilityInfoType: AccessibilityInfoType;
  }
}

export function accessibilityInfoTypeFromSubRatingCategory(category: SubRatingCategory): AccessibilityInfoType {
  return AccessibilityInfoType[category];
}
