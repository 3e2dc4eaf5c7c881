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
type Screens = Record<string, string | { screens?: Screens }>;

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

/** A screen that no link can name has the address of the one beneath it: its parameters are nobody's business. */
function writePath(state: State): string {
  const linked = linkedPartOf(state, linkPaths.screens as Screens);
  return linked ? pathFromState(linked, linkPaths) : '/';
}

function linkedPartOf(state: State, screens: Screens): PartialState<NavigationState> | undefined {
  const shown = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  const route = shown.findLast(({ name }) => name in screens);
  if (!route) return undefined;

  const { name, params } = route;
  const screen = screens[name];
  const inner =
    route.state && typeof screen === 'object' && screen.screens && linkedPartOf(route.state, screen.screens);
  return { routes: [{ name, ...(name === 'disruptionsScreen' && { params }), ...(inner && { state: inner }) }] };
}
