import { UsageSelectors } from '@/app/analytics/UsageSelectors';
import type { Injector } from '@/app/registry/Injector';
import { hasAccountSession } from '@/features/account/public/session/mijnVelunoStore';
import { emvStore } from '@/features/bank-card/public/bearers/emvStore';
import { widgetsStore } from '@/features/dashboard/public/widgetsStore';
import { stopwiseStore } from '@/features/departures/public/stopwise/profile/stopwiseStore';
import { pingelStore } from '@/features/disruptions/public/route-alerts/pingelStore';

export function usageSelectors(injector: Injector): UsageSelectors {
  return new UsageSelectors({
    stopAccessibility: injector.resolve(stopwiseStore).selectors.isEnabled,
    routeWidget: (state) => injector.resolve(widgetsStore).selectors.getActiveWidgetNames(state).includes('route'),
    bankCards: (state) => injector.resolve(emvStore).selectors.getAllBearers(state).length > 0,
    account: hasAccountSession,
    purchases: ({ barcodes, multiTicketing }) => barcodes.purchases.length + multiTicketing.reservations.length > 0,
    routeAlerts: injector.resolve(pingelStore).selectors.usesRouteAlerts,
  });
}
