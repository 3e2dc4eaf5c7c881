/*
 * Checks the pure functions behind the route screens: where the vehicle is, when a trip counts as
 * cancelled, which stops are folded away and which colour a stop gets. Partial objects are cast to
 * the full types, so each holds just the fields that the tested function reads.
 */
import { DateTime } from 'luxon';
import type { TimeTableJourney } from '@/app/travel-information/trip';
import { Colors } from '@/design-system/colors/Colors';
import { findVehicleIndex, isTripCancelled, type LineRouteStop } from './LineRouteStop';
import { canFold, getStopColor, getStopIndexProps } from './stopIndexProps';

/**
 * Times are written as minutes from one fixed moment, which keeps the tables short and independent
 * of the real clock.
 */
const minute = (value: number) => DateTime.fromISO('2026-03-02T12:00').plus({ minutes: value });

// The edges covered are: before the first arrival, exactly on an arrival, after the last, an
// unknown time at the first stop or further on, and a list too short to place a vehicle in.
test.each([
  [[0, 5, 10], -20, 0],
  [[undefined, 5, 10], 4, 0],
  [[0, 5, 10], 5, 1],
  [[0, 5, 10], 60, 2],
  [[0, 5, undefined, 15], 7, -1],
  [[0], 1, -1],
])('with arrivals %j, at minute %i the vehicle is at stop %i', (arrivals, now, index) => {
  const stops = arrivals.map((at) => ({ plannedArrivalTime: at === undefined ? at : minute(at) }) as LineRouteStop);
  expect(findVehicleIndex(stops, minute(now))).toBe(index);
});

test('a late vehicle is where it really is', () => {
  // Both arrivals are three minutes late, so the second falls at minute 8. At minute 6 the planned
  // times alone would give index 1.
  const stops = [0, 5].map((at) => ({ plannedArrivalTime: minute(at), actualArrivalTime: minute(at + 3) }));
  expect(findVehicleIndex(stops as LineRouteStop[], minute(6))).toBe(0);
});

// The empty list guards the case in which "every call is cancelled" would hold for lack of calls.
test.each([
  ['Cancelled', ['Planned'], true],
  ['Planned', ['Cancelled', 'Cancelled'], true],
  ['Planned', ['Cancelled', 'Planned'], false],
  ['Planned', [], false],
])('a trip that is %s with calls %j is cancelled: %s', (status, calls, expected) => {
  const trip = { status, calls: calls.map((callStatus) => ({ callStatus })) };
  expect(isTripCancelled(trip as TimeTableJourney)).toBe(expected);
});

test.each([
  [-1, []],
  [3, []],
  [4, [0, 1]],
])('with the traveller at stop %i, stops %j are folded away', (selectedIndex, hidden) => {
  // Folding depends on the traveller's index: at 3 nothing is hidden, while at 4 stops 0 and 1 go
  // and 2 and 3 stay in view before the traveller's own.
  const list = { length: 6, selectedIndex, isFolded: canFold(selectedIndex) };
  expect([0, 1, 2, 3, 4, 5].filter((index) => getStopIndexProps(index, list).isHidden)).toEqual(hidden);
});

test('a stop before the traveller’s is grey, cancelled or not; after that a cancelled one is red', () => {
  // The traveller is at index 1. Stop 0 is cancelled yet grey, because its place before the
  // traveller outweighs that; stop 3 is cancelled and red.
  const colors = [true, false, false, true, false].map((isCancelled, index) =>
    getStopColor(getStopIndexProps(index, { length: 5, selectedIndex: 1 }), isCancelled),
  );
  expect(colors).toEqual([Colors.dolphinGrey, Colors.squidInk, Colors.royalBlue, Colors.warningRed, Colors.squidInk]);
});
