import type { RootState } from '@/app/store/RootState';

export type Usage = 'stopAccessibility' | 'routeWidget' | 'routeAlerts' | 'bankCards' | 'account' | 'purchases';

/**
 * How the state tells which features the traveller uses. Start-up binds them, because only start-up knows every
 * feature; what isn't in the app yet has none, and counts as not used.
 */
export class UsageSelectors {
  constructor(readonly selectors: Partial<Record<Usage, (state: RootState) => boolean>>) {}
}
