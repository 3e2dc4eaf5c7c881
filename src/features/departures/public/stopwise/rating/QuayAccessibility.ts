import type { TransportType } from '@/app/travel-information/transportType';

/** What was measured at a quay, in metres. */
export interface QuayAccessibility {
  transportType: TransportType;
  hasLift?: boolean;
  hasStopPlaceAccessRoute?: boolean;
  hasRamp?: boolean;
  /** Above the road; 0 means that it wasn't measured. */
  kerbHeight?: number;
  /** Above the surroundings; 0 means at street level. */
  heightWithEnvironment?: number;
  narrowestWidth?: number;
  narrowestBoardingAlightingWidth?: number;
}

export function hasNoAccessibilityInformation({ transportType: _, ...measured }: QuayAccessibility): boolean {
  return Object.values(measured).every((value) => value === undefined);
}
