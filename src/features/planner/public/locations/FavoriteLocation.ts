import type { JourneyAdviceLocation } from '@/app/travel-information/location';

/** In the order in which they are offered. */
export const favoriteLocationTypes = [
  'Stop',
  'Station',
  'Place',
  'Home',
  'Work',
  'Attraction',
  'Bnb',
  'Hotel',
] as const;

export type FavoriteLocationType = (typeof favoriteLocationTypes)[number];

export interface FavoriteJourneyAdviceLocation extends JourneyAdviceLocation {
  favoriteType?: FavoriteLocationType;
  /** Absent: not looked up yet. Null: there is no stop at this place. */
  stopCode?: string | null;
}

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    FavoriteJourneyAdviceLocation: FavoriteJourneyAdviceLocation;
  }
}
