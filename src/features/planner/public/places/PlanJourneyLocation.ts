import type { LocationServiceAbstract } from '@/app/location/LocationServiceAbstract';
import type { Coordinate, JourneyAdviceLocation } from '@/app/travel-information/location';
import { i18n } from '@/localisation/v2/i18n';
import { CurrentLocationUnavailableError } from './CurrentLocationUnavailableError';
import { placeId } from './placeId';

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    PlanJourneyLocation: PlanJourneyLocation;
  }
}

/** What the traveller can plan with: a record that may still lack some of its descriptions. */
export type GivenLocation = Pick<JourneyAdviceLocation, 'displayName' | 'coordinate'> & Partial<JourneyAdviceLocation>;

/** A place to plan from, via or to: a known one, or wherever the device is at the moment of the question. */
export class PlanJourneyLocation {
  /** The source of the current position; start-up sets it before anything shows. */
  static locationService: Pick<LocationServiceAbstract, 'getCurrentCoordinate' | 'getLastKnownCoordinate'>;

  private readonly location: JourneyAdviceLocation | 'CurrentLocation';

  constructor(location: GivenLocation | 'CurrentLocation') {
    this.location = location === 'CurrentLocation' ? location : complete(location);
  }

  static get CurrentLocation(): PlanJourneyLocation {
    return new PlanJourneyLocation('CurrentLocation');
  }

  static getCurrentLocation() {
    return PlanJourneyLocation.locationService.getCurrentCoordinate();
  }

  static getLastKnownLocation() {
    return PlanJourneyLocation.locationService.getLastKnownCoordinate();
  }

  get isCurrentLocation(): boolean {
    return this.location === 'CurrentLocation';
  }

  /** Whether `coordinate`, and what follows from it, can be asked now. */
  get isKnown(): boolean {
    return !this.isCurrentLocation || PlanJourneyLocation.getCurrentLocation() !== undefined;
  }

  get displayName(): string {
    return this.location === 'CurrentLocation' ? i18n.general.currentLocation : this.location.displayName;
  }

  /** Throws at once while the device's position is not known; it never waits. */
  get coordinate(): Coordinate {
    if (this.location !== 'CurrentLocation') return this.location.coordinate;
    const position = PlanJourneyLocation.getCurrentLocation();
    if (!position) throw new CurrentLocationUnavailableError();
    return position;
  }

  /** What the planner knows the place by. */
  get planId(): string {
    return placeId(this.location === 'CurrentLocation' ? { coordinate: this.coordinate } : this.location);
  }

  toJourneyAdviceLocation(): JourneyAdviceLocation {
    return this.location === 'CurrentLocation' ? complete(this.toMinimalJourneyAdviceLocation()) : this.location;
  }

  toMinimalJourneyAdviceLocation(): GivenLocation {
    if (this.location !== 'CurrentLocation') return this.location;
    return { displayName: this.displayName, coordinate: this.coordinate };
  }
}

function complete(location: GivenLocation): JourneyAdviceLocation {
  return {
    ...location,
    type: location.type ?? 'LatLong',
    isVisuallyAccessible: location.isVisuallyAccessible ?? 'Unknown',
    isPhysicalDisabledAccessible: location.isPhysicalDisabledAccessible ?? 'Unknown',
  };
}
