import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';
import { pagePath } from '@/platform/page-address/pagePath';
import { isOpenedByTab } from '../backToOpener';
import type { RootRoutes } from '../routes';
import { deepLinks } from './deepLinks';

/**
 * The library answers the browser's back button with a step back in the screen in front, so within the tab, also
 * where the button led to another tab. The address, which the browser has changed by then, tells the two apart.
 */
export function leaveTabOnBack(container: NavigationContainerRef<RootRoutes>): void {
  const { dispatch } = container;
  container.dispatch = (action) => {
    const state = container.getRootState();
    const path = pagePath();
    const inFront = state?.routes[state.index];
    const leavesTab =
      path !== undefined &&
      typeof action === 'object' &&
      action.type === 'GO_BACK' &&
      inFront?.name === 'appNavigator' &&
      // Such a screen leads there by itself, and leaves its tab with that.
      !isOpenedByTab(container.getCurrentRoute()) &&
      tabOf(path) !== tabOf(deepLinks.getPathFromState!(state!));
    dispatch(leavesTab ? { ...CommonActions.goBack(), target: inFront.state!.key } : action);
  };
}

/** Each tab has the first part of a path to itself. */
function tabOf(path: string): string | undefined {
  return path.split('/')[1];
}
