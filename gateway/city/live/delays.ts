import type { TransitMode } from '../network/line';
import { createRandom, type Random } from '../random';
import type { Trip } from '../timetable/Trip';
import type { Disruption } from './Disruptions';

const minute = 60_000;
/** Punctuality of a line changes slowly: it is drawn anew every half hour and runs evenly in between. */
const period = 30 * minute;

/** How much of the usual delays a mode suffers. */
const sensitivity: Record<TransitMode, number> = { Bus: 1, Tram: 0.85, Metro: 0.45, Ferry: 0.35, Train: 0.8 };

/** Seconds late at each call. */
export function delaysOf(trip: Trip, disruptions: readonly Disruption[], lateness: number): number[] {
  const first = Math.floor(trip.start / period);
  const usual: number[] = [];
  for (let each = first; each <= trip.end / period + 1; each++) usual.push(usualDelay(trip, each));

  const delays: number[] = [];
  for (let call = 0; call < trip.callCount; call++) {
    const moment = trip.arrivesAt(call);
    const since = Math.max(0, moment / period - first);
    const [here, next] = [usual[Math.floor(since)]!, usual[Math.floor(since) + 1]!];
    const onLine = here + (next - here) * (since % 1);
    // Most vehicles leave their first stop nearly on time and fall behind on their way.
    const share = Math.min(1, 0.15 + (1.6 * call) / trip.callCount);
    let delay = share * (onLine + lateness + extraDelay(disruptions, moment));
    if (call > 0) {
      // However late, a vehicle needs most of its planned time from stop to stop.
      const planned = (moment - trip.departsAt(call - 1)) / 1000;
      delay = Math.max(delay, delays[call - 1]! - 0.35 * planned);
    }
    delays.push(Math.round(delay));
  }
  return delays;
}

function usualDelay({ route, day }: Trip, each: number): number {
  const { operator, planningNumber, mode } = route.line;
  const random = createRandom(`${operator.code}/${planningNumber}/${route.direction}/${each}`);
  const hours = (each * period - day.start) / (60 * minute);
  const isRush = day.kind === 'Workday' && ((hours >= 7 && hours < 9.5) || (hours >= 16 && hours < 18.5));
  return sensitivity[mode] * drawDelay(random, isRush);
}

/** Seconds: mostly less than a minute, often a few minutes, rarely a quarter of an hour. */
function drawDelay(random: Random, isRush: boolean): number {
  const luck = random.next();
  if (luck < (isRush ? 0.68 : 0.82)) return random.between(0, 30);
  if (luck < (isRush ? 0.95 : 0.975)) return random.between(60, 180);
  if (luck < 0.996) return random.between(180, 380);
  return random.between(500, 900);
}

function extraDelay(disruptions: readonly Disruption[], moment: number): number {
  return disruptions.reduce((sum, { start, end, delay }) => {
    // Queues grow and dissolve within a quarter of an hour.
    const grown = Math.min(1, (moment - start) / (15 * minute), ((end ?? Infinity) - moment) / (15 * minute));
    return sum + delay * Math.max(0, grown);
  }, 0);
}
