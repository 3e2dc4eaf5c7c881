/*
 * Runs the store's reducer, selectors and migrations as plain functions, without a Redux store.
 * One test folds additions into a state and reads both tabs at a given moment; the other takes old
 * stored shapes through the migrations.
 */
import { DateTime } from 'luxon';
import type { RootState } from '@/app/store/RootState';
import type { TravelAdvice } from './TravelAdvice';
import { travelAdvicesStore } from './travelAdvicesStore';

const { reducer, actions, selectors } = travelAdvicesStore();

// The quarter of an hour after noon ends at 12:15:00 exactly, and that moment already counts as
// past.
test.each([
  ['12:14:59', ['early', 'late'], []],
  ['12:15:00', [], ['late', 'early']],
])('at %s the advices that arrive at noon are planned or past, the nearest first', (time, future, past) => {
  const advice = (journeyId: string, departure: string, arrivalDateTime = '2026-03-02T12:00') =>
    ({ journeyId, departureDateTime: `2026-03-02T${departure}`, arrivalDateTime }) as TravelAdvice;
  // The second 'late' has an id that is already saved and is ignored; its 07:00 would otherwise
  // put it before 'early'. The arrival '?' gives an invalid date, which fits neither tab.
  const saved = [
    advice('late', '09:00'),
    advice('early', '08:00'),
    advice('late', '07:00'),
    advice('unreadable', '10:00', '?'),
  ];
  const travelAdvices = saved
    .map((one) => actions.addTravelAdvices(one))
    .reduce(reducer, reducer(undefined, { type: 'start' }));
  const now = DateTime.fromISO(`2026-03-02T${time}`);

  const idsOf = (tab: 'future' | 'past') =>
    selectors
      .getTravelAdvices(
        tab,
        now,
      )({ travelAdvices } as RootState)
      .map(({ journeyId }) => journeyId);
  expect([idsOf('future'), idsOf('past')]).toEqual([future, past]);
});

test('of advices stored by older versions, those stay whose places have coordinates', () => {
  const migrations = reducer.persistence.migrations as Record<number, (stored: object) => object>;
  // Steps up to the stored version are skipped: from version 3 only step 4 runs.
  const upgrade = (version: number, travelAdvices: object[]) =>
    [2, 3, 4]
      .filter((step) => step > version)
      .reduce<object>((stored, step) => migrations[step]!(stored), { travelAdvices });
  const place = { id: '1', displayName: 'Kade', type: 'stop', latitude: 52.1, longitude: 4.9 };

  expect(upgrade(1, [{ journeyId: 'a', departureLocation: 'Kade', arrivalLocation: 'Duin' }])).toEqual({
    travelAdvices: [],
  });
  // Without a latitude 'a' is dropped, while 'b' comes out with its coordinates in the new shape.
  expect(
    upgrade(3, [
      { journeyId: 'a', departureLocation: { ...place, latitude: undefined }, arrivalLocation: place },
      { journeyId: 'b', departureLocation: place, arrivalLocation: place },
    ]),
  ).toMatchObject({
    travelAdvices: [{ journeyId: 'b', arrivalLocation: { type: 'Stop', coordinate: { latitude: 52.1 } } }],
  });
});
