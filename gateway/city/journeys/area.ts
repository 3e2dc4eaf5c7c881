import type { LegRoute } from '@/app/travel-information/journey';
import type { Coordinate } from '../geography/plane';

export function areaOf(geography: readonly Coordinate[]): LegRoute['area'] {
  const latitudes = geography.map(({ latitude }) => latitude);
  const longitudes = geography.map(({ longitude }) => longitude);
  return {
    minLatitude: Math.min(...latitudes),
    maxLatitude: Math.max(...latitudes),
    minLongitude: Math.min(...longitudes),
    maxLongitude: Math.max(...longitudes),
  };
}
