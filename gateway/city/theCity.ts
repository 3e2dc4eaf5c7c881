import { type City, createCity } from './city';

let city: City | undefined;

/** The one city of this gateway, built when an office first needs it. */
export function theCity(): City {
  city ??= createCity();
  return city;
}
