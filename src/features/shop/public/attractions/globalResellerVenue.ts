/*
 * Holds the CMS record of a venue and decides whether a location of the journey planner stands for
 * that venue. The match goes by location id first, then by name, then by address, with names
 * compared regardless of case.
 */
import type { CmsEntity } from '@/app/cms/cmsPage';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';

/** What the CMS says of one of the reseller's venues. */
export interface GlobalResellerVenue {
  globalResellerVenueName: string;
  /** The `id` of its product. */
  globalResellerVenueId?: number;
  /** Its name in the journey planner. */
  travelAdviceVenueName?: string;
  street?: string;
  city?: string;
  /** Ids of the planner's locations that stand for it. */
  ov9292Locations?: string[];
  hasExtraFields: boolean;
  privacyStatement?: string;
}

/**
 * `satisfies` rejects a name that is no key of the interface, but doesn't notice a key that is
 * left out here.
 */
export const venueFields = [
  'globalResellerVenueName',
  'travelAdviceVenueName',
  'street',
  'city',
  'ov9292Locations',
  'hasExtraFields',
  'globalResellerVenueId',
  'privacyStatement',
] satisfies (keyof GlobalResellerVenue)[];

export function mapGlobalResellerFieldsToDomain({ fields }: CmsEntity<GlobalResellerVenue>): GlobalResellerVenue {
  // The CMS may leave the field out; the rest of the app can then count on a real boolean.
  return { ...fields, hasExtraFields: Boolean(fields.hasExtraFields) };
}

export function venueMatchesLocation(venue: GlobalResellerVenue, location: PlanJourneyLocation): boolean {
  if (location.isCurrentLocation) return false;
  const { id, displayName, placeName } = location.toJourneyAdviceLocation();
  return (
    Boolean(id && venue.ov9292Locations?.includes(id)) ||
    isSameName(displayName, venue.globalResellerVenueName) ||
    isSameName(displayName, venue.travelAdviceVenueName) ||
    (isSameName(placeName, venue.city) && isSameName(displayName, venue.street))
  );
}

/**
 * Two absent names are not the same. Without the first check, a venue without a
 * `travelAdviceVenueName` would match a location without a name, as undefined equals undefined.
 */
export function isSameName(one: string | undefined, other: string | undefined): boolean {
  return Boolean(one) && one?.toLowerCase() === other?.toLowerCase();
}
