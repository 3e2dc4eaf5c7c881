import { getActionFromState, type LinkingOptions } from '@react-navigation/native';
import { navigationRef } from '../navigationRef';
import type { RootRoutes } from '../routes';
import { deepLinks } from './deepLinks';
import { linkPaths } from './linkPaths';

let lastPath: string | undefined;

/** Keeps the last link in mind: during the onboarding there is no other screen that it could open. */
export const deepLinksToKeep: LinkingOptions<RootRoutes> = {
  ...deepLinks,
  getStateFromPath(path, config) {
    lastPath = path;
    return deepLinks.getStateFromPath!(path, config);
  },
};

export function openLinkAfterOnboarding(): void {
  const state = lastPath === undefined ? undefined : deepLinks.getStateFromPath!(lastPath, linkPaths);
  const action = state && getActionFromState(state, linkPaths);
  if (action) navigationRef.dispatch(action);
}
