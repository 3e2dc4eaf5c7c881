import { useQuery, useQueryClient } from '@tanstack/react-query';
import { askAgainAfterFailure } from '@/app/queries/askAgain';
import { useService } from '@/app/registry/useService';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { useNavigationMijnVeluno } from './useNavigationMijnVeluno';

const hasNoAnswer = ({ state }: { state: { error: Error | null } }) => state.error === MijnVelunoError.unknown;

interface Options {
  enabled?: boolean;
  /** Whether a refused session leads back to the account's root. */
  leavesWhenRefused?: boolean;
}

/** Loads something of the customer's when the view opens. It is forgotten with the view, so no logout leaves it behind. */
export function useAccountQuery<Data>(
  key: unknown[],
  load: (service: MijnVelunoService) => Promise<Data>,
  { enabled = true, leavesWhenRefused = true }: Options = {},
) {
  const service = useService(MijnVelunoService);
  const queryClient = useQueryClient();
  const { navigateToOverviewWhenNotAuthorized } = useNavigationMijnVeluno();
  const queryKey = ['mijnVeluno', ...key];

  const { data, error, isLoading, refetch } = useQuery({
    queryKey,
    queryFn: () =>
      load(service).catch((failure) => {
        if (leavesWhenRefused) navigateToOverviewWhenNotAuthorized(failure);
        throw failure;
      }),
    enabled,
    gcTime: 0,
    retry: false,
    // The error of an account doesn't hold the refusal that it came from.
    refetchInterval: (query) => hasNoAnswer(query) && askAgainAfterFailure(query),
    refetchOnReconnect: hasNoAnswer,
    refetchOnWindowFocus: false,
  });

  return {
    /** Stays when a later load fails. */
    data,
    error,
    /** Only while there is nothing to show yet. */
    isLoading,
    reload: async () => void (await refetch()),
    /** Joins a load that is under way. */
    refresh: () => enabled && refetch({ cancelRefetch: false }),
    /** Takes in a change that the back office has confirmed. */
    update(change: (loaded: Data) => Data): void {
      queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData<Data>(queryKey, (loaded) => loaded && change(loaded));
    },
  };
}
