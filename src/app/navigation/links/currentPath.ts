const currentPaths: Record<string, string> = {
  'tickets/buy': 'tickets/travel',
  'tickets/veluno-flex': 'tickets/subscription',
  'menu/multiTicketingVenueList': 'tickets/attraction',
  'menu/stopwise-settings': 'menu/stopwise',
  mijnVeluno: 'menu/mijn-Veluno',
  'disruptions/today': 'planner/disruptions/today',
  'disruptions/future': 'planner/disruptions/future',
  disruptions: 'planner/disruptions',
  'departures/realtime-departures': 'departures',
  // The surroundings are what the map shows anyway: only its tab comes to the front.
  'map/around-me': 'map',
};

/** Links that are older than today's paths still work. */
export function currentPathOf(path: string): string {
  const withoutLastSlash = path.replace(/\/$/, '');
  return Object.hasOwn(currentPaths, withoutLastSlash) ? currentPaths[withoutLastSlash]! : path;
}
