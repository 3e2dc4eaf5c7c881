import { navigationStore } from '@/app/navigation/navigationStore';
import { onboardingStore } from '@/app/onboarding/onboardingStore';
import { oneOffStore } from '@/app/onboarding/oneOffStore';
import { settingsStore } from '@/app/settings/settingsStore';
import type { SliceTable } from '@/app/store/StoreComposition';
import { clockStore } from '@/app/time/clockStore';
import { mijnVelunoStore } from '@/features/account/public/session/mijnVelunoStore';
import { emvStore } from '@/features/bank-card/public/bearers/emvStore';
import { marketingContentStore } from '@/features/dashboard/public/marketing/marketingContentStore';
import { widgetsStore } from '@/features/dashboard/public/widgetsStore';
import { departuresStore } from '@/features/departures/public/favorites/departuresStore';
import { ferryStore } from '@/features/departures/public/ferry/ferryStore';
import { stopwiseStore } from '@/features/departures/public/stopwise/profile/stopwiseStore';
import { pingelStore } from '@/features/disruptions/public/route-alerts/pingelStore';
import { travelAdvicesStore } from '@/features/journey-details/public/advices/travelAdvicesStore';
import { mapStore } from '@/features/map/public/mapStore';
import { touchSwipeStore } from '@/features/map/public/swipe-planner/touchSwipeStore';
import { customerSupportStore } from '@/features/menu/public/support/customerSupportStore';
import { voveVudaStore } from '@/features/menu/public/trevvo/voveVudaStore';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';
import { routesStore } from '@/features/planner/public/routes/routesStore';
import { multiTicketingStore } from '@/features/shop/public/attractions/multiTicketingStore';
import { shoppingCartStore } from '@/features/shop/public/cart/shoppingCartStore';
import { invoiceStore } from '@/features/shop/public/invoice/invoiceStore';
import { orderStore } from '@/features/shop/public/orders/orderStore';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { waitStore } from '@/features/wait/public/waitStore';
import { i18nStore } from '@/localisation/v1/textRuntime';
import { i18nStoreV2 } from '@/localisation/v2/textRuntime';

export const slices: SliceTable = {
  barcodes: barcodeStore,
  invoice: invoiceStore,
  oneOff: oneOffStore,
  i18n: i18nStore,
  i18nV2: i18nStoreV2,
  locations: locationsStore,
  navigation: navigationStore,
  onboarding: onboardingStore,
  routes: routesStore,
  pingel: pingelStore,
  settings: settingsStore,
  shoppingCart: shoppingCartStore,
  touchSwipe: touchSwipeStore,
  widgets: widgetsStore,
  customerSupport: customerSupportStore,
  mijnVeluno: mijnVelunoStore,
  departures: departuresStore,
  stopwise: stopwiseStore,
  multiTicketing: multiTicketingStore,
  orders: orderStore,
  marketingContent: marketingContentStore,
  map: mapStore,
  emv: emvStore,
  travelAdvices: travelAdvicesStore,
  voveVuda: voveVudaStore,
  ferry: ferryStore,
  wait: waitStore,
  clock: clockStore,
};
