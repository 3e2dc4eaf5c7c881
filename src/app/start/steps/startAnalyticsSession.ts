import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import type { Injector } from '@/app/registry/Injector';

export function startAnalyticsSession(injector: Injector): void {
  injector.resolve(AnalyticsService).startSession();
}
