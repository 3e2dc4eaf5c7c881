import type { TravelInformation } from '@/app/travel-information/travelInformation';
import type { Desk } from './Desk';
import { someOf } from './failure';

/** Metres. */
const nearby = 1000;

export function locationAnswers({ city }: Desk): Pick<TravelInformation, 'getLocations' | 'getNearbyLocations'> {
  return {
    getLocations: ({ query, locationTypes }) =>
      someOf(city.places.search(query, locationTypes), 'NoLocationsFound', `Nothing is called ${query}`),

    getNearbyLocations({ locationId, locationTypes }) {
      const place = city.places.find(locationId);
      return place ? city.places.near(place.coordinate, locationTypes, nearby) : [];
    },
  };
}
