const day = 24 * 60 * 60 * 1000;

/** The moments for which journeys can be planned, in milliseconds since the epoch. */
export function validDateRange(now: number): { from: number; until: number } {
  return { from: now - 7 * day, until: now + 60 * day };
}
