/*
 * Reports what the traveller does with a `MaasLocation`, with the action in the event's name, such
 * as `Maas/ShowDetails`, and in its fields.
 */
import type { AnalyticsService } from '@/app/analytics/AnalyticsService';
import type { MaasLocation } from '@/features/shared-mobility/public/facilities/MaasLocation';

export function reportMaasEvent(
  analytics: AnalyticsService,
  action: 'ShowDetails' | 'NavigateTo',
  { displayName }: MaasLocation,
): void {
  analytics.report(`Maas/${action}`, { event: { category: 'Maas', action, name: displayName } });
}
