import type { ViewedQuery } from './QueryView';

/** The query with what a view makes of its answer. The rest is left out, so that no mere attempt draws the view again. */
export function withData<Data>(query: ViewedQuery<unknown>, data: Data | undefined): ViewedQuery<Data> {
  const { isError, isPlaceholderData, refetch } = query;
  return { data, isError, isPlaceholderData, refetch };
}
