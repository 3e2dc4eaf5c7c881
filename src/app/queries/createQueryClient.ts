import { type DefaultOptions, QueryClient } from '@tanstack/react-query';
import { isRefusal } from '@/app/gateway/isRefusal';
import { isTimeout } from '@/app/gateway/isTimeout';
import { toMillis } from '@/app/time/toMillis';
import { askAgainAfterFailure } from './askAgain';
import { keepFailuresInView } from './keepFailuresInView';

/** How the app asks for things. A query has settings of its own only with a reason. */
export function createQueryClient(ownSettings?: DefaultOptions['queries']): QueryClient {
  const client = new QueryClient({
    defaultOptions: {
      queries: {
        staleTime: 0,
        gcTime: toMillis({ minutes: 5 }),
        // Whoever has no connection is told so, instead of waiting for one behind a spinner.
        networkMode: 'always',
        refetchOnReconnect: true,
        retry: (repeats, error) => repeats === 0 && isHiccup(error),
        refetchInterval: askAgainAfterFailure,
        ...ownSettings,
      },
      mutations: { networkMode: 'always' },
    },
  });
  keepFailuresInView(client.getQueryCache());
  return client;
}

/** After a timeout the traveller has waited long enough, and a refusal would only be repeated. */
function isHiccup(error: unknown): boolean {
  return !isTimeout(error) && !isRefusal(error);
}
