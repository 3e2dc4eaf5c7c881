import type { TransportType } from '@/app/travel-information/transportType';
import type { SettingsState } from './SettingsState';

export interface MaxTravelTimeAndSpeed {
  /** Minutes */
  maxTravelTime: number;
  /** km/h */
  speed: number;
}

const defaultCollection = {
  Walk: { maxTravelTime: 20, speed: 4 },
  PrivateBicycle: { maxTravelTime: 30, speed: 14 },
  PrivateElectricBicycle: { maxTravelTime: 30, speed: 20 },
  PrivateMoped: { maxTravelTime: 30, speed: 20 },
  PublicBicycle: { maxTravelTime: 30, speed: 14 },
  PublicElectricBicycle: { maxTravelTime: 30, speed: 20 },
  PublicMoped: { maxTravelTime: 30, speed: 20 },
};

export type MaxTravelTimeAndSpeedCollection = Record<keyof typeof defaultCollection, MaxTravelTimeAndSpeed>;

/** What every journey plan starts with. */
export interface TravelOptions {
  accessibleJourney: boolean;
  lessWalking: boolean;
  extraTransferTimeInMinutes: number;
  firstMile: TransportType;
  lastMile: TransportType;
  onlyVelunoTransport: boolean;
  excludedTransportTypes: TransportType[];
  maxTravelTimeAndSpeedCollection: MaxTravelTimeAndSpeedCollection;
  /** A shared vehicle is chosen for one journey, never as the standard. */
  firstMileMaasLocationId?: string;
}

export function toTravelOptions(settings: SettingsState): TravelOptions {
  return {
    accessibleJourney: settings.accessibleJourney ?? false,
    lessWalking: settings.lessWalking ?? false,
    extraTransferTimeInMinutes: settings.extraTransferTimeInMinutes ?? 0,
    firstMile: settings.firstMile ?? 'Walk',
    lastMile: settings.lastMile ?? 'Walk',
    onlyVelunoTransport: settings.onlyVelunoTransport ?? false,
    excludedTransportTypes: settings.excludedTransportTypes ?? [],
    maxTravelTimeAndSpeedCollection: complete(settings.maxTravelTimeAndSpeedCollection),
    firstMileMaasLocationId: undefined,
  };
}

/** Older versions of the app stored fewer entries. */
function complete(stored: SettingsState['maxTravelTimeAndSpeedCollection'] = {}): MaxTravelTimeAndSpeedCollection {
  const types = Object.keys(defaultCollection) as (keyof typeof defaultCollection)[];
  const entries = types.map((type) => [type, { ...defaultCollection[type], ...stored[type] }]);
  return { ...stored, ...Object.fromEntries(entries) };
}
