import type { Route } from '../network/line';
import type { ServiceDay } from '../timetable/Calendar';
import type { Timetable } from '../timetable/Timetable';

/** The trips of three days in flat arrays, in minutes since the start of the middle day. */
export interface TripTimes {
  tripCount: Int32Array;
  /** Where the trips of route r begin in `arrivals`, one after the other. */
  firstEntry: Int32Array;
  arrivals: Int16Array;
  /** Minutes between arrival and departure, by route. */
  dwell: Uint8Array;
}

export function layTripTimes(timetable: Timetable, routes: readonly Route[], day: ServiceDay): TripTimes {
  const days = daysAround(timetable, day);
  const tables = routes.map((route) => days.map(({ kind }) => timetable.tableOf(route, kind)));
  const length = tables.flat().reduce((sum, { arrivals }) => sum + arrivals.length, 0);
  const times = emptyTimes(routes.length, length);

  let entry = 0;
  tables.forEach((tablesOfRoute, route) => {
    times.firstEntry[route] = entry;
    times.dwell[route] = tablesOfRoute[0]!.dwell;
    tablesOfRoute.forEach(({ arrivals, tripCount }, i) => {
      times.tripCount[route]! += tripCount;
      const shift = (days[i]!.start - day.start) / 60_000;
      for (const minute of arrivals) times.arrivals[entry++] = minute + shift;
    });
  });
  return times;
}

/** The same trips with time running backwards: the last one first, its last stop first. */
export function mirrorTimes(times: TripTimes): TripTimes {
  const mirrored = emptyTimes(times.tripCount.length, times.arrivals.length);
  mirrored.tripCount.set(times.tripCount);
  mirrored.firstEntry.set(times.firstEntry);
  mirrored.dwell.set(times.dwell);
  for (let route = 0; route < times.tripCount.length; route++) {
    const start = times.firstEntry[route]!;
    const end = times.firstEntry[route + 1] ?? times.arrivals.length;
    const dwell = times.dwell[route]!;
    for (let i = start; i < end; i++) mirrored.arrivals[start + end - 1 - i] = -(times.arrivals[i]! + dwell);
  }
  return mirrored;
}

export function daysAround({ calendar }: Timetable, day: ServiceDay): ServiceDay[] {
  return [calendar.shift(day, -1), day, calendar.shift(day, 1)];
}

function emptyTimes(routeCount: number, length: number): TripTimes {
  return {
    tripCount: new Int32Array(routeCount),
    firstEntry: new Int32Array(routeCount),
    arrivals: new Int16Array(length),
    dwell: new Uint8Array(routeCount),
  };
}
