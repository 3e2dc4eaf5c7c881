import { useQuery } from '@tanstack/react-query';
import { notEmpty } from '@/app/lists/lists';
import { useService } from '@/app/registry/useService';
import { useIsDeveloperMode } from '@/app/settings/developerMode';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import type { ServiceNotification, SystemUpdateNotification } from './ServiceNotificationsService';
import { ServiceNotificationsService } from './ServiceNotificationsService';

export type DashboardNotice = ServiceNotification | SystemUpdateNotification;

const noticeTimes = { staleTime: toMillis({ seconds: 5 }), gcTime: toMillis({ minutes: 15 }) };

/**
 * The one notice to show. A service notice goes before an update notice, and one for developers before both. A notice
 * that was read once outlasts a later reading that fails.
 */
export function useNotice(): DashboardNotice | undefined {
  const isDeveloperMode = useIsDeveloperMode();
  const notices = [useServiceNotificationsQuery().data, useSystemUpdateNotificationsQuery().data].filter(notEmpty);
  const forDevelopers = isDeveloperMode ? notices.find((notice) => notice.developerModeOnly) : undefined;
  return forDevelopers ?? notices.find((notice) => !notice.developerModeOnly);
}

function useServiceNotificationsQuery() {
  const service = useService(ServiceNotificationsService);
  return useQuery({
    queryKey: ['getServiceNotification'],
    queryFn: () => service.getServiceNotification(),
    enabled: useIsScreenInFront(0),
    ...noticeTimes,
  });
}

function useSystemUpdateNotificationsQuery() {
  const service = useService(ServiceNotificationsService);
  return useQuery({
    queryKey: ['getSystemUpdateNotification'],
    queryFn: () => service.getSystemUpdateNotification(),
    enabled: useIsScreenInFront(0),
    ...noticeTimes,
  });
}
