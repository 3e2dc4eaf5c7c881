import { DateTime } from 'luxon';
import { theCity } from '../theCity';
import { Calendar } from '../timetable/Calendar';
import { Timetable } from '../timetable/Timetable';
import type { Trip } from '../timetable/Trip';
import { LiveDay } from './LiveDay';

const minute = 60_000;
const city = theCity();
const calendar = new Calendar(DateTime.local().zone);
const timetable = new Timetable(calendar);
const live = new LiveDay(city, calendar);
const trips = city.lines.flatMap((line) => timetable.tripsOf(line, calendar.dayOf('2026-03-03')));

test('what is known of a trip on its way stays true, also after a restart', () => {
  const restarted = new LiveDay(city, calendar);
  for (const trip of trips.filter((_, index) => index % 10 === 0)) {
    const seen = live.see(trip, trip.start);
    expect(restarted.see(trip, trip.start)).toEqual(seen);
    if (seen.isCancelled) expect(live.see(trip, trip.end).isCancelled).toBe(true);
  }
});

test('vehicles keep the order of their stops, however late they are', () => {
  const stops = (trip: Trip) => trip.route.quays.slice(1).map((_, index) => index + 1);
  const seen = trips.map((trip) => live.see(trip, trip.end));
  const jumping = seen.filter((each) =>
    stops(each.trip).some((call) => each.arrivesAt(call) < each.departsAt(call - 1)),
  );
  expect(jumping).toEqual([]);

  // Lively, but a city where one still likes to travel.
  const late = seen.filter((each) => each.arrivesAt(each.trip.callCount - 1) - each.trip.end >= 2 * minute);
  expect(late.length / trips.length).toBeGreaterThan(0.05);
  expect(late.length / trips.length).toBeLessThan(0.35);
});

test('no disruption was last updated in the future, however far ahead it lies', () => {
  const now = DateTime.fromISO('2026-12-26T17:00').toMillis();
  expect(live.disruptions.known(now).filter(({ updated }) => updated > now)).toEqual([]);
});
