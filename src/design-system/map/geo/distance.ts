import type { Coordinate } from '@/app/travel-information/location';

/** Walking distances and times are shown up to this distance. */
export const maxWalkingDistanceInMeters = 5000;

const kmPerDegree = 111.319;
const halfDegreeInRadians = 0.00872664626;
const walkingMetersPerHour = 5000;

export function calcApproxDistanceInMeters(a: Coordinate, b: Coordinate): number {
  const north = b.latitude - a.latitude;
  const east = (b.longitude - a.longitude) * Math.cos((a.latitude + b.latitude) * halfDegreeInRadians);
  return kmPerDegree * Math.sqrt(north ** 2 + east ** 2) * 1000;
}

export function calcApproxWalkingMinutes(a: Coordinate, b: Coordinate): number {
  return Math.ceil((calcApproxDistanceInMeters(a, b) / walkingMetersPerHour) * 60);
}

export { calcApproxWalkingMinutes as calcApproxDistanceInWalkingMinutes };
