import type { NavigationState, PartialState } from '@react-navigation/native';

interface Navigator {
  getState(): NavigationState | undefined;
  getParent(): Navigator | undefined;
}

/** The route in front of each navigator, from the root down to the given one. */
export function getRouteNamesToRoot(navigation: Navigator): string[] {
  const parent = navigation.getParent();
  const [own] = getRouteNamesFromNavigationState(navigation.getState());
  return [...(parent ? getRouteNamesToRoot(parent) : []), ...(own ? [own] : [])];
}

/** The route in front, and those in front within it. */
export function getRouteNamesFromNavigationState(
  state: NavigationState | PartialState<NavigationState> | undefined,
): string[] {
  const focused = state?.routes[state.index ?? 0];
  return focused ? [focused.name, ...getRouteNamesFromNavigationState(focused.state)] : [];
}
