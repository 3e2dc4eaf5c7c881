import type { NavigationState } from '@react-navigation/native';
import { useRef } from 'react';
import { getRoutePath, getRouteUrl } from '@/app/analytics/routeUrl';
import { navigationRef } from '@/app/navigation/navigationRef';
import { afterFrame } from '@/app/time/waiting';
import { analytics } from '../singletons';

/** Tells analytics where the traveller goes; where the app opens is no step of theirs. */
export function useRouteReporting() {
  const lastUrl = useRef<string>(undefined);

  return {
    onReady: () => {
      lastUrl.current = urlOf(navigationRef.getRootState());
    },
    onStateChange: (state: NavigationState | undefined) => {
      const url = urlOf(state);
      if (!url || url === lastUrl.current) return;
      const isOpening = lastUrl.current === undefined;
      lastUrl.current = url;
      if (isOpening) return;
      // The new screen is drawn first.
      afterFrame(() => analytics.reportNavigationWithUrl(url));
    },
  };
}

/** Nothing while the tab in front has no screen yet. Counting screens must never break the way to them. */
function urlOf(state: NavigationState | undefined): string | undefined {
  try {
    if (!state) return undefined;
    const [root, , screen] = getRoutePath(state);
    return root === 'appNavigator' && !screen ? undefined : getRouteUrl(state);
  } catch {
    return undefined;
  }
}
