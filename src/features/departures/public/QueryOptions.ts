import type { UseQueryOptions } from '@tanstack/react-query';

/** What a caller may lay over a query's own settings. */
export type QueryOptions<Answer, Data = Answer> = Omit<UseQueryOptions<Answer, Error, Data>, 'queryKey' | 'queryFn'>;
