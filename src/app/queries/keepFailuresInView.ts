import type { Query, QueryCache } from '@tanstack/react-query';

/**
 * Lets a failure that somebody looks at stand until there is an answer. The library would make the query "pending" at
 * each new attempt, and screens would flicker between their message and a spinner.
 */
export function keepFailuresInView(cache: QueryCache): void {
  const failures = new WeakMap<Query, Error>();

  cache.subscribe((event) => {
    const { query } = event;
    const { status } = query.state;
    const happened = event.type === 'updated' ? event.action.type : undefined;
    if (status === 'success' || query.getObserversCount() === 0) failures.delete(query);
    else if (happened === 'error') failures.set(query, query.state.error);
    else if (happened === 'fetch' && status === 'pending' && failures.has(query)) {
      query.setState({ status: 'error', error: failures.get(query) });
    }
  });
}
