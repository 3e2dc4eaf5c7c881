import { useState } from 'react';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { buildRouteUrl, getRoutePath } from '@/app/analytics/routeUrl';
import { navigationRef } from '@/app/navigation/navigationRef';
import { useService } from '@/app/registry/useService';

/** State of a screen that analytics counts as a step: to the screen's address, followed by the value's segment. */
export function useStateWithNavigationTracking<Value>(
  initial: Value,
  segmentOf: (value: Value) => string | undefined,
): [Value, (value: Value) => void] {
  const analytics = useService(AnalyticsService);
  const [value, setValue] = useState(initial);

  const setAndReport = (next: Value) => {
    setValue(next);
    const rootState = navigationRef.isReady() && navigationRef.getRootState();
    if (!rootState || next === value) return;
    const segment = segmentOf(next);
    analytics.reportNavigationWithUrl(buildRouteUrl([...getRoutePath(rootState), ...(segment ? [segment] : [])]));
  };
  return [value, setAndReport];
}
