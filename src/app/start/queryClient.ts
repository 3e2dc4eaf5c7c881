import { QueryClient } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 0,
      gcTime: toMillis({ minutes: 5 }),
      // A browser without a connection says so, as a phone does, instead of waiting for one behind a spinner.
      networkMode: 'always',
      refetchOnReconnect: true,
    },
  },
});
