import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import type { TransportType } from '@/app/travel-information/transportType';
import type { City } from '../city';
import type { Route } from '../network/line';
import { veluno } from '../network/operators';
import type { Limits } from './Raptor';
import { type MileWishes, walkingSpeed } from './ReachFinder';

/** Minutes that people who walk little still walk from one stop to another. */
const shortChange = 3;

export function firstMileWishes(request: GetJourneysRequest): MileWishes {
  const { firstMile, firstMileOptionsUserSpeed, firstMileOptionsUserMaxTravelTime } = request;
  return mileWishes(
    request,
    firstMile,
    firstMileOptionsUserSpeed,
    firstMileOptionsUserMaxTravelTime,
    request.firstMileOptionsLessWalking,
  );
}

export function lastMileWishes(request: GetJourneysRequest): MileWishes {
  const { lastMile, lastMileOptionsUserSpeed, lastMileOptionsUserMaxTravelTime } = request;
  return mileWishes(
    request,
    lastMile,
    lastMileOptionsUserSpeed,
    lastMileOptionsUserMaxTravelTime,
    request.lastMileOptionsLessWalking,
  );
}

function mileWishes(
  { isStrictTravel }: GetJourneysRequest,
  mode: TransportType = 'Walk',
  speed = defaultSpeed(mode),
  maxMinutes = mode === 'Walk' ? 20 : 30,
  lessWalking = false,
): MileWishes {
  const isOnFoot = mode === 'Walk';
  return {
    mode,
    speed,
    maxMinutes: isOnFoot && lessWalking ? maxMinutes / 2 : maxMinutes,
    isStrict: !isOnFoot && isStrictTravel === true,
  };
}

export function defaultSpeed(mode: TransportType): number {
  if (mode === 'Walk') return walkingSpeed;
  return mode === 'PrivateBicycle' || mode === 'PublicBicycle' ? 14 : 20;
}

export function limitsOf(request: GetJourneysRequest, city: City, routes: readonly Route[]): Limits {
  const { excludedTravelTransportTypes = [], isVelunoOnly, planWithAccessibility } = request;
  const isClosed = ({ line }: Route) =>
    excludedTravelTransportTypes.includes(line.mode) || (isVelunoOnly && line.operator !== veluno);
  return {
    closedRoutes: Uint8Array.from(routes, (route) => (isClosed(route) ? 1 : 0)),
    closedStops: Uint8Array.from(city.stops, ({ isWheelchairAccessible }) =>
      planWithAccessibility && isWheelchairAccessible !== 'Accessible' ? 1 : 0,
    ),
    extraChangeTime: request.interchangeTime ?? 0,
    longestChange: request.firstMileOptionsLessWalking ? shortChange : 60,
  };
}
