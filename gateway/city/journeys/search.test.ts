import { DateTime } from 'luxon';
import type { Stop } from '../network/stop';
import { createRandom } from '../random';
import { theCity } from '../theCity';
import { Calendar, type ServiceDay } from '../timetable/Calendar';
import { Timetable } from '../timetable/Timetable';
import { changeTimeAlong, changeTimeAt } from './changing';
import { Engine } from './Engine';
import { Pickups } from './Pickups';
import type { Plan } from './Plan';
import { Planning } from './Planning';
import type { Question } from './question';
import { ReachFinder } from './ReachFinder';
import { layStretches, type Stretch } from './stretches';
import { firstMileWishes, limitsOf } from './wishes';

const minute = 60_000;
const mostRides = 6;

const city = theCity();
const calendar = new Calendar(DateTime.local().zone);
const timetable = new Timetable(calendar);
const engine = new Engine(city, timetable);
const reachFinder = new ReachFinder(city, new Pickups(city));

function layStretch(from: Stop, to: Stop): Stretch & { question: Question } {
  const [origin, destination] = [city.places.find(from.code)!, city.places.find(to.code)!];
  const request = { requestType: 'Departure', fromId: from.code, toId: to.code, datetime: '' } as const;
  const onFoot = firstMileWishes(request);
  const limits = limitsOf(request, city, engine.routes);
  const question = { from: origin, to: destination, firstMile: onFoot, lastMile: onFoot, limits };
  return { ...layStretches(question, reachFinder, city.walkingMap)[0]!, question };
}

type Calls = { stop: Stop; arrival: number; departure: number }[];

const callsByDay = new Map<string, Calls[]>();

function callsOn(day: ServiceDay): Calls[] {
  const known = callsByDay.get(day.date);
  if (known) return known;
  const calls = city.lines
    .flatMap((line) => timetable.tripsOf(line, day))
    .map((trip) =>
      trip.route.quays.map(({ stop }, call) => ({
        stop,
        arrival: trip.arrivesAt(call),
        departure: trip.departsAt(call),
      })),
    );
  callsByDay.set(day.date, calls);
  return calls;
}

/** The calls of every trip that matters to a journey of up to an hour soon after the moment. */
function callsAround(moment: number): Calls[] {
  const today = calendar.dayAt(moment);
  return [calendar.shift(today, -1), today]
    .flatMap(callsOn)
    .filter((calls) => calls.at(-1)!.arrival >= moment && calls[0]!.departure <= moment + 150 * minute);
}

/** The earliest arrival with at most 1, 2, … rides, by trying every trip from every stop reached. */
function tryEverything(trips: Calls[], { from, to }: Stretch, moment: number): number[] {
  let boardable = new Map<Stop, number>();
  for (const [index, stop] of city.stops.entries()) {
    if (from.miles.has(stop)) boardable.set(stop, moment + from.minutes[index]! * minute);
  }
  const arrivals: number[] = [];
  let earliest = Infinity;
  for (let ride = 1; ride <= mostRides; ride++) {
    const reached = new Map<Stop, number>();
    for (const calls of trips) {
      let isOnBoard = false;
      for (const { stop, arrival, departure } of calls) {
        if (isOnBoard && arrival < (reached.get(stop) ?? Infinity)) reached.set(stop, arrival);
        if ((boardable.get(stop) ?? Infinity) <= departure) isOnBoard = true;
      }
    }
    boardable = new Map();
    const makeReady = (stop: Stop, at: number) => {
      if (at < (boardable.get(stop) ?? Infinity)) boardable.set(stop, at);
    };
    for (const [stop, arrival] of reached) {
      if (to.miles.has(stop)) earliest = Math.min(earliest, arrival + to.minutes[city.stops.indexOf(stop)]! * minute);
      makeReady(stop, arrival + changeTimeAt(stop) * minute);
    }
    for (const path of city.footPaths) {
      const arrival = reached.get(path.from);
      if (arrival !== undefined) makeReady(path.to, arrival + changeTimeAlong(path) * minute);
    }
    arrivals.push(earliest);
  }
  return arrivals;
}

function ridesIn({ stages }: Plan): number {
  return stages.flatMap(({ rides }) => rides).length;
}

test('random searches find what a search through every trip finds', () => {
  const random = createRandom('searches');
  const isShort = ({ departure, arrival }: { departure: number; arrival: number }) => arrival - departure < 60 * minute;
  for (let search = 0; search < 200; search++) {
    const [from, to] = [random.pick(city.stops), random.pick(city.stops)];
    const { start } = calendar.dayOf(random.pick(['2026-03-03', '2026-03-07', '2026-03-08']));
    const moment = start + random.whole(360, 1380) * minute;
    const stretch = layStretch(from, to);
    const plans = new Planning(engine, stretch.question, [stretch], moment).from(moment, 6).filter(isShort);
    const departure = plans[0]?.departure;
    if (from === to || departure === undefined) continue;

    const trips = callsAround(moment);
    const [now, later] = [departure, departure + minute].map((time) => tryEverything(trips, stretch, time));
    // The journeys of a minute are those that one misses by leaving a minute later.
    const missed = now!
      .map((arrival, index) => ({ rides: index + 1, departure, arrival }))
      .filter(({ arrival }, index) => arrival < (now![index - 1] ?? Infinity) && arrival < later![index]!);
    const found = plans
      .filter((plan) => plan.departure === departure)
      .map((plan) => ({ rides: ridesIn(plan), departure, arrival: plan.arrival }));
    expect([from.name, to.name, found]).toEqual([from.name, to.name, missed.filter(isShort)]);

    const earliest = tryEverything(trips, stretch, moment).at(-1)!;
    if (earliest - moment < 60 * minute) expect(Math.min(...plans.map(({ arrival }) => arrival))).toBe(earliest);
  }
});
