import type { TransportLocationType } from '@/app/travel-information/location';
import type { TransitMode } from '../network/line';
import { isStation, type Stop } from '../network/stop';
import type { Place } from './place';

const dutchModes: Record<TransitMode, string> = {
  Bus: 'bus',
  Tram: 'tram',
  Metro: 'metro',
  Ferry: 'veer',
  Train: 'trein',
};

/** A stop as the location search lists it. */
export function placeOfStop(stop: Stop): Place {
  return {
    id: stop.code,
    displayName: stop.name,
    type: isStation(stop) ? 'Station' : 'Stop',
    coordinate: stop.coordinate,
    placeName: stop.place,
    typeDescription: describe(stop),
    transportLocationType: transportLocationType(stop),
    isVisuallyAccessible: stop.isVisuallyAccessible,
    isPhysicalDisabledAccessible: stop.isWheelchairAccessible,
  };
}

function describe(stop: Stop): string {
  const modes = stop.modes.map((mode) => dutchModes[mode]).join('/');
  return isStation(stop) ? `${modes}station` : `${modes}halte`;
}

function transportLocationType({ modes }: Stop): TransportLocationType {
  const has = (mode: TransitMode) => modes.includes(mode);
  if (has('Train')) return 'TrainStation';
  if (has('Metro')) return has('Tram') ? 'MetroTramStation' : has('Bus') ? 'MetroBusStation' : 'MetroStation';
  if (has('Tram')) return has('Bus') ? 'TramBusStop' : 'TramStop';
  return has('Ferry') ? 'FerryPort' : 'BusStop';
}
