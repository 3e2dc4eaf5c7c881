import { UsageSelectors } from '@/app/analytics/UsageSelectors';
import type { Injector } from '@/app/registry/Injector';
import { pingelStore } from '@/features/disruptions/public/route-alerts/pingelStore';

export function usageSelectors(injector: Injector): UsageSelectors {
  return new UsageSelectors({
    routeAlerts: injector.resolve(pingelStore).selectors.usesRouteAlerts,
  });
}
