import type { Query } from '@tanstack/react-query';
import { isRefusal } from '@/app/gateway/isRefusal';
import { toMillis } from '@/app/time/toMillis';

// biome-ignore lint/suspicious/noExplicitAny: whatever the query loads
type AnyQuery = Query<any, any, any, any>;

/** The `refetchInterval` of every query without one of its own. */
export function askAgainAfterFailure({ state }: AnyQuery): number | false {
  return state.status === 'error' && !isRefusal(state.error) && toMillis({ seconds: 30 });
}

/** The `refetchInterval` of what changes by itself. After a failure it waits no longer than any other. */
export function askEvery(millis: number): (query: AnyQuery) => number {
  return (query) => Math.min(millis, askAgainAfterFailure(query) || millis);
}
