import type { TransportType } from '@/app/travel-information/transportType';
import type { SettingsState } from './SettingsState';

/** Settings as versions 1 and 2 stored them, with travel modes instead of transport types. */
interface TravelModeSettings {
  enableDeveloperMode?: boolean;
  excludedTravelModes?: string[];
  firstMile?: string;
  lastMile?: string;
  maxTravelTimeAndSpeedCollection?: Record<string, unknown>;
}

interface ElevatingFilterSettings {
  disruptionsFilters?: {
    excludedDisruptionCategories: unknown;
    excludedTransportTypes: unknown;
    excludedElevatingTypes: unknown;
  };
}

export const settingsMigrations = {
  1: (stored: object) => ({ ...stored, isDeveloperMode: false, isTestMode: false }),

  2: (stored: TravelModeSettings) => ({ ...stored, isDeveloperMode: stored.enableDeveloperMode, isTestMode: false }),

  3: (stored: TravelModeSettings) => ({
    ...stored,
    isDeveloperMode: false,
    isTestMode: false,
    excludedTransportTypes: stored.excludedTravelModes?.map(toTransportType).filter((type) => type !== undefined),
    firstMile: toTransportType(stored.firstMile),
    lastMile: toTransportType(stored.lastMile),
    maxTravelTimeAndSpeedCollection: renameKeys(stored.maxTravelTimeAndSpeedCollection),
    disruptionsFilters: { excludedDisruptionCategories: [], excludedTransportTypes: [], excludedElevatingTypes: [] },
  }),

  4: (stored: ElevatingFilterSettings) => {
    if (!stored.disruptionsFilters) return stored;
    const { excludedElevatingTypes, ...filters } = stored.disruptionsFilters;
    return { ...stored, disruptionsFilters: { ...filters, excludedConveyanceTypes: excludedElevatingTypes } };
  },
};

const transportTypes = new Map<string | undefined, TransportType>([
  ['bus', 'Bus'],
  ['ferry', 'Ferry'],
  ['train', 'Train'],
  ['tram', 'Tram'],
  ['subway', 'Metro'],
  ['bike', 'PrivateBicycle'],
  ['walk', 'Walk'],
  ['privateElectricBicycle', 'PrivateElectricBicycle'],
  ['privateMoped', 'PrivateMoped'],
  ['publicBicycle', 'PublicBicycle'],
  ['publicElectricBicycle', 'PublicElectricBicycle'],
  ['publicMoped', 'PublicMoped'],
  ['unknown', 'Unknown'],
]);

function toTransportType(travelMode: string | undefined): TransportType | undefined {
  return transportTypes.get(travelMode);
}

function renameKeys(collection: TravelModeSettings['maxTravelTimeAndSpeedCollection']) {
  if (!collection) return undefined;
  const entries = Object.entries(collection).map(([travelMode, limits]) => [toTransportType(travelMode), limits]);
  return Object.fromEntries(entries.filter(([type]) => type)) as SettingsState['maxTravelTimeAndSpeedCollection'];
}
