import type { ConveyanceType, PlanningCategory } from '@/app/travel-information/disruption';
import type { TransportType } from '@/app/travel-information/transportType';
import type { MaxTravelTimeAndSpeed } from './travelOptions';

/** What the traveller doesn't want to hear of; an empty list leaves nothing out. */
export interface DisruptionsFilters {
  excludedTransportTypes: TransportType[];
  excludedConveyanceTypes: ConveyanceType[];
  excludedDisruptionCategories: PlanningCategory[];
}

/** All but the two modes are absent until they are set. */
export interface SettingsState {
  isDeveloperMode: boolean;
  isTestMode: boolean;
  accessibleJourney?: boolean;
  lessWalking?: boolean;
  extraTransferTimeInMinutes?: number;
  onlyVelunoTransport?: boolean;
  excludedTransportTypes?: TransportType[];
  maxTravelTimeAndSpeedCollection?: Partial<Record<TransportType, Partial<MaxTravelTimeAndSpeed>>>;
  firstMile?: TransportType;
  lastMile?: TransportType;
  firstMileMaasLocationId?: string;
  disruptionsFilters?: Partial<DisruptionsFilters>;
  OVChipcardNumber?: string;
  hasLocationPermission?: boolean;
  hasNotificationPermission?: boolean;
  languageOverride?: 'nl' | 'en';
}
