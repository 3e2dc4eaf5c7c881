import {
  type LinkingOptions,
  type NavigationState,
  type PartialState,
  getPathFromState as pathFromState,
  getStateFromPath as stateFromPath,
} from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { currentPathOf } from './currentPath';
import { linkPaths } from './linkPaths';

type State = NavigationState | PartialState<NavigationState>;
type Screens = Record<string, string | LinkPath>;

interface LinkPath {
  screens?: Screens;
  stringify?: Record<string, (value: never) => string>;
}

/** Links open the app at a screen; in a browser the same paths are the page's address. */
export const deepLinks: LinkingOptions<RootRoutes> = {
  prefixes: ['velunoapp://'],
  config: linkPaths,
  getStateFromPath: readPath,
  getPathFromState: writePath,
};

function readPath(address: string) {
  // Whatever stands after a "?" would become a parameter of the screen, and no link is meant to set one.
  const [path] = currentPathOf(address.replace(/^\//, '')).split('?');
  try {
    return stateFromPath(`/${path}`, linkPaths);
  } catch {
    // Anyone can send the app a link that can't be decoded.
    return undefined;
  }
}

/**
 * A screen that no link can name has the address of the one beneath it. Of a screen's parameters an address holds only
 * those that its path says how to write: the others are nobody's business.
 */
function writePath(state: State): string {
  const linked = linkedPartOf(state, linkPaths.screens as Screens);
  return linked ? pathFromState(linked, linkPaths) : '/';
}

function linkedPartOf(state: State, screens: Screens): PartialState<NavigationState> | undefined {
  const shown = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  const route = shown.findLast(({ name }) => name in screens);
  if (!route) return undefined;

  const { name, params } = route;
  const path = screens[name];
  const { screens: innerScreens, stringify = {} }: LinkPath = typeof path === 'object' ? path : {};
  const written = Object.entries(params ?? {}).filter(([param]) => param in stringify);
  const inner = route.state && innerScreens && linkedPartOf(route.state, innerScreens);
  return { routes: [{ name, params: Object.fromEntries(written), ...(inner && { state: inner }) }] };
}
