import type { Stop as StopRecord } from '@/app/travel-information/stop';
import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { distanceInMetres } from '../city/geography/plane';
import type { Stop } from '../city/network/stop';
import type { Desk } from './Desk';
import { someOf } from './failure';
import { writeLine } from './lineAnswers';

type StopQuestions =
  'getStopsByCodes' | 'getStopsByCircle' | 'getStopsByRectangle' | 'getStopsByQuery' | 'getFerryStops';

export function stopAnswers({ city }: Desk): Pick<TravelInformation, StopQuestions> {
  return {
    getStopsByCodes: ({ stopCodes, includeDetails, includePhysicalStops }) =>
      stopCodes
        .map((code) => city.stopByCode.get(code))
        .filter((stop) => stop !== undefined)
        .map((stop) => ({
          ...(includeDetails ? writeDetailedStop(stop) : writeStop(stop)),
          quays: includePhysicalStops ? stop.quays.map(({ code }) => ({ stopCode: code })) : undefined,
        })),

    getStopsByCircle({ latitude, longitude, radius }) {
      const centre = { latitude, longitude };
      return city.stops
        .map((stop) => ({ stop, metres: distanceInMetres(stop.coordinate, centre) }))
        .filter(({ metres }) => metres <= radius)
        .sort((a, b) => a.metres - b.metres)
        .map(({ stop }) => writeStop(stop));
    },

    getStopsByRectangle: ({ minLatitude, maxLatitude, minLongitude, maxLongitude }) =>
      city.stops
        .filter(
          ({ coordinate: { latitude, longitude } }) =>
            latitude >= minLatitude &&
            latitude <= maxLatitude &&
            longitude >= minLongitude &&
            longitude <= maxLongitude,
        )
        .map(writeStop),

    getStopsByQuery({ searchString, includeDetails }) {
      const stops = city.places
        .search(searchString, ['Stop', 'Station'])
        .map(({ id }) => city.stopByCode.get(id)!)
        .map(includeDetails ? writeDetailedStop : writeStop);
      return someOf(stops, 'NoStopsFound', `No stop is called ${searchString}`);
    },

    getFerryStops: () => city.stops.filter(({ modes }) => modes.includes('Ferry')).map(writeStop),
  };
}

function writeStop(stop: Stop): StopRecord {
  return {
    stopCode: stop.code,
    stopName: stop.name,
    place: stop.place,
    coordinate: stop.coordinate,
    stopCategories: stop.modes,
    isWheelchairAccessible: stop.isWheelchairAccessible,
    isVisuallyAccessible: stop.isVisuallyAccessible,
  };
}

function writeDetailedStop(stop: Stop): StopRecord {
  return { ...writeStop(stop), lines: stop.lines.map(writeLine) };
}
