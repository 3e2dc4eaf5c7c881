import { standInPosition } from '@/app/configuration/configuration';
import type { PositionFix } from '@/platform/location/position';

/** Metres from the stand-in position to the city's furthest streets. */
const cityRadius = 9000;
const metresPerDegree = 111_200;

/** The development gateway knows one city: whoever tries the app elsewhere is taken to stand in it. */
export function moveIntoCity(position: PositionFix): PositionFix {
  if (!standInPosition) return position;
  const { latitude, longitude } = standInPosition;
  const north = position.latitude - latitude;
  const east = (position.longitude - longitude) * Math.cos((latitude * Math.PI) / 180);
  const isInCity = Math.hypot(north, east) * metresPerDegree <= cityRadius;
  return isInCity ? position : { ...position, latitude, longitude, accuracy: 10 };
}
