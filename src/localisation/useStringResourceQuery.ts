import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { StringResourceService } from './StringResourceService';

/** The value of each key; absent where it could never be read. */
export type StringResources = Record<string, string | undefined>;

type Options<Result> = Omit<UseQueryOptions<StringResources, Error, Result>, 'queryKey' | 'queryFn'>;

export function useStringResourceQuery<Result = StringResources>(keys: readonly string[], options?: Options<Result>) {
  const service = useService(StringResourceService);
  return useQuery({
    ...options,
    queryKey: ['stringResource', ...[...keys].sort()],
    queryFn: async ({ client, queryKey }) => {
      const earlier = client.getQueryData<StringResources>(queryKey);
      const readOrKeep = async (key: string) => [key, (await read(service, key)) ?? earlier?.[key]];
      return Object.fromEntries(await Promise.all(keys.map(readOrKeep)));
    },
  });
}

async function read(service: StringResourceService, key: string): Promise<string | undefined> {
  try {
    return await service.getStringResource(key);
  } catch (error) {
    notifyCrashReporter(new Error(`Could not retrieve string resource ${key}: ${error}`));
    return undefined;
  }
}
