import type { Coordinate } from '../geography/plane';
import type { Line, TransitMode } from './line';

/** "Accessible", "NotAccessible" or "Unknown", as the travel information says it. */
type Accessibility = 'Accessible' | 'NotAccessible' | 'Unknown';

/** All quays that travellers know under one name. Its code is the cluster code and the id in location searches. */
export interface Stop {
  code: string;
  name: string;
  /** District of the city, or the town outside it. */
  place: string;
  coordinate: Coordinate;
  /** The most important mode first. */
  modes: TransitMode[];
  quays: Quay[];
  lines: Line[];
  isWheelchairAccessible: Accessibility;
  isVisuallyAccessible: Accessibility;
}

export function isStation({ modes }: Stop): boolean {
  return modes.includes('Train') || modes.includes('Metro');
}

/** One platform: the place where the vehicles of one direction stop. */
export interface Quay {
  code: string;
  stop: Stop;
  mode: TransitMode;
  coordinate: Coordinate;
  /** Letter or number on the platform sign. */
  platform?: string;
  street?: string;
  /** Where it lies, in a few Dutch words. */
  location?: string;
  /** Departure direction, degrees clockwise from north; 0 where nobody measured it. */
  bearing: number;
  type: 'regular' | 'temporary' | 'season' | 'calamity' | 'demandresponsive' | 'unknown';
  /** Absent where nobody surveyed the quay. */
  survey?: QuaySurvey;
}

/** Lengths in metres. */
export interface QuaySurvey {
  hasLift?: boolean;
  hasStopPlaceAccessRoute?: boolean;
  hasRamp?: boolean;
  kerbHeight?: number;
  heightWithEnvironment?: number;
  narrowestPassageWidth?: number;
  boardingPositionWidth?: number;
  alightingPositionWidth?: number;
}
