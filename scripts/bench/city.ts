import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { DateTime } from 'luxon';
import { type City, createCity } from '../../gateway/city/city';
import { JourneyPlanner } from '../../gateway/city/journeys/JourneyPlanner';
import { LiveDay } from '../../gateway/city/live/LiveDay';
import { createRandom } from '../../gateway/city/random';
import { Calendar } from '../../gateway/city/timetable/Calendar';
import { Timetable } from '../../gateway/city/timetable/Timetable';
import { median } from '../median';

const now = DateTime.fromISO('2026-03-03T08:10:00');
const searches = 1000;
const numbersToSort = 100_000;

/** The invented city behind the gateway: how soon it answers, how fast it searches, how much memory it takes. */
export async function measure() {
  const before = memoryInUse();
  const start = performance.now();
  const { city, planner } = openCity();
  search(city, planner, 'first');
  const ready = performance.now() - start;

  const random = createRandom('searches');
  // The first ones still run while the engine compiles.
  const times = Array.from({ length: searches }, () => search(city, planner, String(random.next()))).slice(100);
  const slowSearch = times.sort((a, b) => a - b)[Math.floor(times.length * 0.99)]!;
  const sorting = millisToSortNumbers();
  const against = `against sorting ${numbersToSort} numbers`;
  return [
    { name: 'City ready for its first search', value: ready, unit: 'ms' },
    { name: `City ready for its first search, ${against}`, value: ready / sorting, unit: '×', limit: 30 },
    { name: 'Journey search, median', value: median(times), unit: 'ms' },
    { name: `Journey search, median, ${against}`, value: median(times) / sorting, unit: '×', limit: 0.5 },
    { name: `Journey search, 99 of 100, ${against}`, value: slowSearch / sorting, unit: '×', limit: 2 },
    { name: 'Memory of the city', value: memoryInUse() - before, unit: 'MB', limit: 200 },
  ];
}

function openCity() {
  const city = createCity();
  const calendar = new Calendar(now.zone);
  const planner = new JourneyPlanner(city, new Timetable(calendar), new LiveDay(city, calendar));
  return { city, planner };
}

/** Milliseconds for a search across the city, from any stop to any other at any time of the day. */
function search({ stops }: City, planner: JourneyPlanner, seed: string): number {
  const random = createRandom(seed);
  const from = random.pick(stops);
  const to = random.pick(stops.filter((stop) => stop !== from));
  const datetime = now
    .plus({ minutes: random.whole(-120, 900) })
    .toUTC()
    .toISO()!;
  const requestType = random.pick(['Departure', 'Arrival'] as const);

  const start = performance.now();
  try {
    planner.getJourneys({ requestType, fromId: from.code, toId: to.code, datetime }, now.toMillis());
  } catch {
    // Neighbouring stops need no journey; finding that out counts too.
  }
  return performance.now() - start;
}

/** The pace of this machine. */
function millisToSortNumbers(): number {
  const random = createRandom('numbers');
  const rounds = Array.from({ length: 9 }, () => {
    const numbers = Array.from({ length: numbersToSort }, () => random.next());
    const start = performance.now();
    numbers.sort((a, b) => a - b);
    return performance.now() - start;
  });
  return median(rounds);
}

function memoryInUse(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  const { heapUsed, external } = process.memoryUsage();
  return (heapUsed + external) / 1e6;
}
