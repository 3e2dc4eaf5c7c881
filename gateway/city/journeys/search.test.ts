import { DateTime } from 'luxon';
import type { Stop } from '../network/stop';
import { createRandom, type Random } from '../random';
import { theCity } from '../theCity';
import { Calendar, type ServiceDay } from '../timetable/Calendar';
import { Timetable } from '../timetable/Timetable';
import { changeTimeAlong, changeTimeAt } from './changing';
import { Engine } from './Engine';
import { Pickups } from './Pickups';
import type { Plan } from './Plan';
import { Planning } from './Planning';
import type { Question } from './question';
import { mostRides, never } from './Raptor';
import { ReachFinder } from './ReachFinder';
import { layStretches, type Stretch } from './stretches';
import { firstMileWishes, limitsOf } from './wishes';

const minute = 60_000;

const city = theCity();
const calendar = new Calendar(DateTime.local().zone);
const timetable = new Timetable(calendar);
const engine = new Engine(city, timetable);
const reachFinder = new ReachFinder(city, new Pickups(city));

function ask(from: Stop, to: Stop, via?: Stop): { question: Question; stretches: Stretch[] } {
  const placeOf = (stop: Stop) => city.places.find(stop.code)!;
  const request = { requestType: 'Departure', fromId: from.code, toId: to.code, datetime: '' } as const;
  const onFoot = firstMileWishes(request);
  const limits = limitsOf(request, city, engine.routes);
  const places = { from: placeOf(from), to: placeOf(to), via: via && placeOf(via) };
  const question = { ...places, firstMile: onFoot, lastMile: onFoot, limits };
  return { question, stretches: layStretches(question, reachFinder, city.walkingMap) };
}

/** One trip: the numbers of its stops, with the times at each. */
interface Calls {
  stops: number[];
  arrivals: number[];
  departures: number[];
}

const numberOf = new Map(city.stops.map((stop, index) => [stop, index]));
const callsByDay = new Map<string, Calls[]>();

function callsOn(day: ServiceDay): Calls[] {
  const known = callsByDay.get(day.date);
  if (known) return known;
  const trips = city.lines.flatMap((line) => timetable.tripsOf(line, day));
  const calls = trips.map((trip) => ({
    stops: trip.route.quays.map(({ stop }) => numberOf.get(stop)!),
    arrivals: trip.route.quays.map((_, call) => trip.arrivesAt(call)),
    departures: trip.route.quays.map((_, call) => trip.departsAt(call)),
  }));
  callsByDay.set(day.date, calls);
  return calls;
}

/** Every trip that matters to a journey of up to an hour and a half soon after the moment. */
function tripsAround(moment: number): Calls[] {
  const today = calendar.dayAt(moment);
  return [calendar.shift(today, -1), today]
    .flatMap(callsOn)
    .filter(({ arrivals, departures }) => arrivals.at(-1)! >= moment && departures[0]! <= moment + 150 * minute);
}

/** The earliest arrival with at most 1, 2, … rides, by trying every trip from every stop reached. */
function tryEverything({ from, to }: Stretch, moment: number): number[] {
  const trips = tripsAround(moment);
  let boardable = [...from.minutes].map((minutes) => (minutes < never ? moment + minutes * minute : Infinity));
  const earliest: number[] = [];
  for (let ride = 1; ride <= mostRides; ride++) {
    const reached = city.stops.map(() => Infinity);
    for (const { stops, arrivals, departures } of trips) {
      let isOnBoard = false;
      for (let call = 0; call < stops.length; call++) {
        const stop = stops[call]!;
        if (isOnBoard && arrivals[call]! < reached[stop]!) reached[stop] = arrivals[call]!;
        if (boardable[stop]! <= departures[call]!) isOnBoard = true;
      }
    }
    const ends = reached.map((arrival, stop) =>
      to.minutes[stop]! < never ? arrival + to.minutes[stop]! * minute : Infinity,
    );
    earliest.push(Math.min(earliest.at(-1) ?? Infinity, ...ends));

    boardable = reached.map((arrival, stop) => arrival + changeTimeAt(city.stops[stop]!) * minute);
    for (const path of city.footPaths) {
      const [here, there] = [numberOf.get(path.from)!, numberOf.get(path.to)!];
      boardable[there] = Math.min(boardable[there]!, reached[here]! + changeTimeAlong(path) * minute);
    }
  }
  return earliest;
}

function ridesIn({ stages }: Plan): number {
  return stages.flatMap(({ rides }) => rides).length;
}

function drawSearch(random: Random) {
  const { start } = calendar.dayOf(random.pick(['2026-03-03', '2026-03-07', '2026-03-08']));
  const moment = start + random.whole(360, 1320) * minute;
  const [from, to, via] = [random.pick(city.stops), random.pick(city.stops), random.pick(city.stops)];
  return { moment, from, to, via };
}

test('random searches find what a search through every trip finds', () => {
  const random = createRandom('searches');
  const isShort = ({ departure, arrival }: { departure: number; arrival: number }) => arrival - departure < 60 * minute;
  for (let search = 0; search < 200; search++) {
    const { moment, from, to } = drawSearch(random);
    const { question, stretches } = ask(from, to);
    const planning = new Planning(engine, question, stretches, moment);
    const plans = planning.from(moment, 6).filter(isShort);
    const departure = plans[0]?.departure;
    if (from === to || departure === undefined) continue;

    const arrivals = (leaving: number) => tryEverything(stretches[0]!, leaving);
    const [now, later] = [arrivals(departure), arrivals(departure + minute)];
    // The journeys of a minute are those that one misses by leaving a minute later.
    const missed = now
      .map((arrival, index) => ({ rides: index + 1, departure, arrival }))
      .filter(({ arrival }, index) => arrival < (now[index - 1] ?? Infinity) && arrival < later[index]!);
    const found = plans
      .filter((plan) => plan.departure === departure)
      .map((plan) => ({ rides: ridesIn(plan), departure, arrival: plan.arrival }));
    expect([from.name, to.name, found]).toEqual([from.name, to.name, missed.filter(isShort)]);

    const earliest = arrivals(moment).at(-1)!;
    if (earliest - moment > 60 * minute) continue;
    expect(Math.min(...plans.map(({ arrival }) => arrival))).toBe(earliest);
    const latest = planning.latestDeparture(earliest)!;
    expect(arrivals(latest).at(-1)).toBe(earliest);
    expect(arrivals(latest + minute).at(-1)).toBeGreaterThan(earliest);
  }
});

test('a journey by way of another place is as quick as its two halves allow', () => {
  const random = createRandom('vias');
  for (let search = 0; search < 40; search++) {
    const { moment, from, to, via } = drawSearch(random);
    const { question, stretches } = ask(from, to, via);
    const half = (stretch: Stretch, leaving: number) =>
      Math.min(tryEverything(stretch, leaving).at(-1)!, leaving + (stretch.direct ?? Infinity) * minute);
    const earliest = half(stretches[1]!, half(stretches[0]!, moment) + 2 * minute);
    if (from === via || to === via || earliest - moment > 90 * minute) continue;

    const plans = new Planning(engine, question, stretches, moment).from(moment, 8);
    expect([from.name, via.name, to.name, Math.min(...plans.map(({ arrival }) => arrival))]).toEqual([
      from.name,
      via.name,
      to.name,
      earliest,
    ]);
  }
});
