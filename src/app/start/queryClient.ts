import { QueryClient } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';

export const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: 0, gcTime: toMillis({ minutes: 5 }) } },
});
