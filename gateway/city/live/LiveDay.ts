import type { City } from '../city';
import type { Quay } from '../network/stop';
import { createRandom, type Random } from '../random';
import type { Calendar } from '../timetable/Calendar';
import type { Trip } from '../timetable/Trip';
import { Disruptions } from './Disruptions';
import { delaysOf } from './delays';
import { LiveTrip } from './LiveTrip';

const minute = 60_000;

/** Vehicles are followed, and changed platforms announced, from this long before their departure. */
const followedBefore = 30 * minute;

/** How today differs from the timetable. It follows from date, trip and clock, so a restart changes nothing. */
export class LiveDay {
  readonly disruptions: Disruptions;

  constructor(city: City, calendar: Calendar) {
    this.disruptions = new Disruptions(city, calendar);
  }

  /** The trip as it is known at the moment. */
  see(trip: Trip, now: number): LiveTrip {
    const { line } = trip.route;
    const disruptions = this.disruptions.during(line, trip.start, trip.end, now);

    // Everything is drawn before the clock is asked, so that later knowledge adds to earlier knowledge.
    const random = createRandom(`${trip.day.date}/${line.operator.code}/${line.planningNumber}/${trip.number}`);
    const announcement = trip.start - random.whole(10, 120) * minute;
    const isWithdrawn = random.chance(0.003);
    const lossInDisruption = random.next();
    const lateness = random.between(0, 30);
    const served = drawServedCalls(trip, random);
    const movedTo = drawMovedCalls(trip, random);

    const isAnnounced = now >= announcement;
    const isFollowed = now >= trip.start - followedBefore;
    const isLost = disruptions.some(({ start, cancelled }) => start <= trip.start && lossInDisruption < cancelled);
    return new LiveTrip(trip, {
      isCancelled: isLost || (isWithdrawn && isAnnounced),
      servedCalls: isAnnounced ? served : [0, trip.callCount - 1],
      delays: isFollowed ? delaysOf(trip, disruptions, lateness) : undefined,
      movedTo: isFollowed ? movedTo : new Map(),
    });
  }
}

/** Now and then a vehicle turns back early, or joins its route halfway. */
function drawServedCalls({ callCount }: Trip, random: Random): [first: number, last: number] {
  const last = callCount - 1;
  const luck = random.next();
  if (callCount < 10 || luck > 0.008) return [0, last];
  return luck < 0.005 ? [0, last - random.whole(2, 4)] : [random.whole(2, 4), last];
}

function drawMovedCalls({ route }: Trip, random: Random): Map<number, Quay> {
  const moved = new Map<number, Quay>();
  if (route.line.mode !== 'Train' && route.line.mode !== 'Metro') return moved;
  route.quays.forEach((quay, call) => {
    if (!random.chance(0.04)) return;
    const others = quay.stop.quays.filter((other) => other !== quay && other.mode === quay.mode && other.platform);
    if (others.length > 0) moved.set(call, random.pick(others));
  });
  return moved;
}
