import type { RootState } from '@/app/store/RootState';

export type Usage = 'stopAccessibility' | 'routeWidget' | 'routeAlerts' | 'bankCards' | 'account' | 'purchases';

/** How the state tells which features the traveller uses. Start-up binds them: only start-up knows every feature. */
export class UsageSelectors {
  constructor(readonly selectors: Record<Usage, (state: RootState) => boolean>) {}
}
