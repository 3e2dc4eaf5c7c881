import type { JourneyLeg, LegCall, LegEndpoint, LegRoute } from '@/app/travel-information/journey';
import { Area } from '@/design-system/map/geo/Area';

// The drawn route begins and ends at the very platform, a stop's own coordinate only near it.

export function getLegDeparturePoint({ departure, route }: JourneyLeg): LegEndpoint {
  const coordinate = route?.geography[0];
  return coordinate ? { ...departure, coordinate } : departure;
}

export function getLegArrivalPoint({ arrival, route }: JourneyLeg): LegEndpoint {
  const coordinate = route?.geography.at(-1);
  return coordinate ? { ...arrival, coordinate } : arrival;
}

export function getLegStopoverLocations({ calls, route }: JourneyLeg): LegCall['location'][] {
  return route ? calls.slice(1, -1).map(({ location }) => location) : [];
}

export function mapLegRouteToArea(route?: LegRoute | null): Area | undefined {
  const { minLatitude, maxLatitude, minLongitude, maxLongitude } = route?.area ?? {};
  if (!minLatitude || !maxLatitude || !minLongitude || !maxLongitude) return undefined;
  return new Area(minLongitude, maxLongitude, minLatitude, maxLatitude);
}
