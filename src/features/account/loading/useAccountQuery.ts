import { useQuery, useQueryClient } from '@tanstack/react-query';
import { askAgainAfterFailure } from '@/app/queries/askAgain';
import { useService } from '@/app/registry/useService';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { useNavigationMijnVeluno } from './useNavigationMijnVeluno';

interface Options {
  enabled?: boolean;
  /** Whether a refused session leads back to the account's root. */
  leavesWhenRefused?: boolean;
}

/**
 * Loads something of the customer's at each return to the view. It is forgotten with the view, so no logout leaves it
 * behind.
 */
export function useAccountQuery<Data>(
  key: unknown[],
  load: (service: MijnVelunoService) => Promise<Data>,
  { enabled = true, leavesWhenRefused = true }: Options = {},
) {
  const service = useService(MijnVelunoService);
  const queryClient = useQueryClient();
  const isInFront = useIsScreenInFront();
  const { navigateToOverviewWhenNotAuthorized } = useNavigationMijnVeluno();
  const queryKey = ['mijnVeluno', ...key];

  const { data, isError, refetch } = useQuery({
    queryKey,
    queryFn: () =>
      load(service).catch((failure) => {
        if (leavesWhenRefused) navigateToOverviewWhenNotAuthorized(failure);
        throw failure;
      }),
    enabled: enabled && isInFront,
    gcTime: 0,
    // The errors of the account don't tell a hiccup from a timeout, after which nothing is repeated.
    retry: false,
    refetchInterval: (query) => query.state.error === MijnVelunoError.noAnswer && askAgainAfterFailure(query),
  });

  return {
    /** Stays when a later load fails. */
    data,
    isError,
    refetch,
    /** Takes in a change that the back office has confirmed. */
    update(change: (loaded: Data) => Data): void {
      queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData<Data>(queryKey, (loaded) => loaded && change(loaded));
    },
  };
}
