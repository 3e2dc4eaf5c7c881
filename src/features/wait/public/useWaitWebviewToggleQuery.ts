import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { GitlabService } from './GitlabService';

export function useWaitWebviewToggleQuery() {
  const service = useService(GitlabService);
  return useQuery({
    queryKey: ['GetWaitWebviewToggle'],
    queryFn: () => service.getWaitWebviewToggle(),
    enabled: useIsScreenInFront(0),
    staleTime: toMillis({ hours: 1 }),
    gcTime: toMillis({ hours: 1 }),
  });
}
