import type { UsageSelectors } from '@/app/analytics/UsageSelectors';

const unused = () => false;

/** For analytics, a traveller who uses none of the features. */
export const noUsage: UsageSelectors['selectors'] = {
  stopAccessibility: unused,
  routeWidget: unused,
  routeAlerts: unused,
  bankCards: unused,
  account: unused,
  purchases: unused,
};
