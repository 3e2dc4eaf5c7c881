/*
 * Checks the ways in which a planner location can match a venue: by location id, by either of its
 * names whatever the case, or by street and city together.
 */
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { type GlobalResellerVenue, venueMatchesLocation } from './globalResellerVenue';

const zoo: GlobalResellerVenue = {
  globalResellerVenueName: 'Dierenpark Hertenkamp',
  travelAdviceVenueName: 'Hertenkamp',
  street: 'Parklaan',
  city: 'Lindervoort',
  ov9292Locations: ['zoo-gate'],
  hasExtraFields: false,
};

// The last two rows guard the address rule: a street counts only with the right city, so a missing
// `placeName` is no match either.
test.each([
  [{ displayName: 'Gate', id: 'zoo-gate' }, true],
  [{ displayName: 'dierenpark hertenkamp' }, true],
  [{ displayName: 'HERTENKAMP' }, true],
  [{ displayName: 'parklaan', placeName: 'lindervoort' }, true],
  [{ displayName: 'Parklaan', placeName: 'Elsewhere' }, false],
  [{ displayName: 'Parklaan' }, false],
])('a journey to %j ends at the venue: %s', (place, matches) => {
  const location = new PlanJourneyLocation({ ...place, coordinate: { latitude: 52, longitude: 5 } });
  expect(venueMatchesLocation(zoo, location)).toBe(matches);
});
