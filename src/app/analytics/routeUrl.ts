import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The names of the routes in front, from the root down. */
export function getRoutePath(state: State): string[] {
  const focused = state.index === undefined ? undefined : state.routes[state.index];
  if (!focused) throw new Error(`Failed to calculate route name from path ${JSON.stringify(state, null, 2)}`);
  return [focused.name, ...(focused.state ? getRoutePath(focused.state) : [])];
}

export function buildRouteUrl(routeNames: readonly string[]): string {
  return `velunoapp://${routeNames.join('/')}`;
}

export function getRouteUrl(state: State): string {
  return buildRouteUrl(getRoutePath(state));
}
