import { DateTime } from 'luxon';
import { theCity } from '../theCity';
import { Calendar } from './Calendar';
import { Timetable } from './Timetable';

const { lines } = theCity();
const calendar = new Calendar(DateTime.local().zone);
const timetable = new Timetable(calendar);

// From a working day into the weekend, over a holiday, and into summer time.
test.each(['2026-03-06', '2026-04-27', '2026-03-28'])('no trip overtakes another on %s or the day after', (date) => {
  const day = calendar.dayOf(date);
  const overtaking: string[] = [];
  for (const route of lines.flatMap((line) => line.routes)) {
    const trips = [day, calendar.shift(day, 1)].flatMap((each) => timetable.tripsOfRoute(route, each));
    for (const [index, trip] of trips.entries()) {
      const before = trips[index - 1];
      const isEarlier = (_: unknown, call: number) => before && trip.arrivesAt(call) < before.arrivesAt(call);
      if (route.quays.some(isEarlier)) overtaking.push(`${route.line.mode} ${route.line.number}, trip ${trip.number}`);
    }
  }
  expect(overtaking).toEqual([]);
});

test('a trip is found again by its number and any moment on its way', () => {
  for (const line of lines) {
    for (const trip of timetable.tripsOf(line, calendar.dayOf('2026-03-06'))) {
      for (const moment of [trip.start, trip.end]) {
        const found = timetable.findTrip(line, trip.number, moment)!;
        if (found.route !== trip.route || found.start !== trip.start) throw new Error(`${line.number}: ${trip.number}`);
      }
    }
  }
  expect(timetable.findTrip(lines[0]!, '1', 0)).toBeUndefined();
});

test('by day, the number of a night bus means that of the coming night', () => {
  const line = lines.find(({ isNight }) => isNight)!;
  const day = calendar.dayOf('2026-03-03');
  const [first] = timetable.tripsOf(line, day);
  expect(timetable.findTrip(line, first!.number, day.start + 8 * 60 * 60_000)!.start).toBe(first!.start);
});
