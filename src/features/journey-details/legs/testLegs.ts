import type { JourneyLeg, LegEndpoint } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';

export const at = (time: string) => `2026-03-02T${time}:00+01:00`;
export const coordinate = { latitude: 52.1, longitude: 4.9 };

export function end(displayName: string | undefined, datetime: string, more: Partial<LegEndpoint> = {}): LegEndpoint {
  return { displayName, datetime: at(datetime), locationType: 'Stop', coordinate, isVia: false, ...more };
}

export function leg(
  transportType: TransportType,
  from: LegEndpoint,
  to: LegEndpoint,
  more: Partial<JourneyLeg> = {},
): JourneyLeg {
  return {
    modalityModel: { transportType },
    departure: from,
    arrival: to,
    departureDatetime: from.datetime,
    calls: [],
    specialLegAction: 'None',
    isCancelled: false,
    isWheelchairAccessible: 'Unknown',
    ...more,
  };
}
