import { getActionFromState, type LinkingOptions } from '@react-navigation/native';
import { navigationRef } from '../navigationRef';
import type { RootRoutes } from '../routes';
import { deepLinks } from './deepLinks';
import { linkPaths } from './linkPaths';

let lastPath: string | undefined;

/** Keeps the last link in mind: during the onboarding, which is the only tab then, it finds no screen to open. */
export const deepLinksToKeep: LinkingOptions<RootRoutes> = {
  ...deepLinks,
  getStateFromPath(path, config) {
    lastPath = path;
    return deepLinks.getStateFromPath!(path, config);
  },
};

/** Tells whether there was a link to open. */
export function openLinkAfterOnboarding(): boolean {
  const state = lastPath === undefined ? undefined : deepLinks.getStateFromPath!(lastPath, linkPaths);
  const action = state && getActionFromState(state, linkPaths);
  if (action) navigationRef.dispatch(action);
  return Boolean(action);
}
