import type { Occupancy } from '@/app/travel-information/journey';
import { createRandom } from '../random';
import type { Trip } from '../timetable/Trip';

/** How full vehicles are by hour of the day, from 0 to 1. */
const workday = [
  0.15, 0.1, 0.1, 0.1, 0.1, 0.15, 0.3, 0.7, 0.95, 0.65, 0.45, 0.45, 0.5, 0.5, 0.5, 0.65, 0.85, 0.95, 0.7, 0.5, 0.4,
  0.35, 0.35, 0.25,
];
const weekend = [
  0.3, 0.25, 0.2, 0.15, 0.1, 0.1, 0.1, 0.15, 0.2, 0.3, 0.4, 0.5, 0.55, 0.62, 0.68, 0.68, 0.66, 0.6, 0.55, 0.5, 0.45,
  0.45, 0.45, 0.4,
];

/** Expected crowding when the trip leaves the call. */
export function crowdingAt(trip: Trip, call: number): Occupancy {
  const hours = (trip.departsAt(call) - trip.day.start) / 3_600_000;
  const load = loadAt(trip.day.kind === 'Workday' ? workday : weekend, hours);
  // Vehicles fill up towards the middle of their route.
  const fullness = 0.55 + 0.45 * Math.sin((Math.PI * (call + 0.5)) / trip.callCount);
  const { line } = trip.route;
  const usual = createRandom(`${line.operator.code}/${line.planningNumber}/popularity`).between(0.75, 1.2);
  const today = createRandom(`${trip.day.date}/${line.planningNumber}/${trip.number}/crowding`).between(0.8, 1.2);

  const share = load * fullness * usual * today;
  if (share < 0.14) return 'Empty';
  if (share < 0.45) return 'Calm';
  if (share < 0.8) return 'Average';
  return share < 1.05 ? 'Crowded' : 'Full';
}

function loadAt(loads: number[], hours: number): number {
  const hour = Math.floor(hours);
  const [here, next] = [loads[hour % 24]!, loads[(hour + 1) % 24]!];
  return here + (next - here) * (hours - hour);
}
