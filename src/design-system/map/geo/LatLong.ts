import type { Coordinate } from '@/app/travel-information/location';

export class LatLong implements Coordinate {
  constructor(
    readonly latitude: number,
    readonly longitude: number,
  ) {}
}

// True around the city, at 52.37 degrees north.
const degreesOfLatitudePerKm = 0.8994 / 100;
const degreesOfLongitudePerKm = 1.4731 / 100;

export function kmToLatitude(km: number): number {
  return km * degreesOfLatitudePerKm;
}

export function latitudeToKm(degrees: number): number {
  return degrees / degreesOfLatitudePerKm;
}

export function kmToLongitude(km: number): number {
  return km * degreesOfLongitudePerKm;
}

export function longitudeToKm(degrees: number): number {
  return degrees / degreesOfLongitudePerKm;
}
