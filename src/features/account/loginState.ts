import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAppSelector } from '@/app/store/useAppSelector';
import { hasAccountSession } from './public/session/mijnVelunoStore';

type SessionChange = 'login' | 'logout';

const sessionChangeKey = (change: SessionChange) => ['mijnVeluno', change];

/**
 * Which of the account's screens exist. A login stores its tokens before it is done, and a logout clears them before
 * storage has confirmed that: the screens change only when either has ended.
 */
export function useIsLoggedIn(): boolean {
  const hasSession = useAppSelector(hasAccountSession);
  const isLoggingIn = useIsMutating({ mutationKey: sessionChangeKey('login') }) > 0;
  const isLoggingOut = useIsMutating({ mutationKey: sessionChangeKey('logout') }) > 0;
  return isLoggingOut || (hasSession && !isLoggingIn);
}

/** Runs a login or a logout, one at a time. */
export function useSessionChange(change: SessionChange, run: () => Promise<void>, onError?: (error: Error) => void) {
  const queryClient = useQueryClient();
  const mutationKey = sessionChangeKey(change);
  const { mutate, isPending, isError } = useMutation({
    mutationKey,
    mutationFn: run,
    // An answer that the last customer still waits for isn't the next one's.
    onMutate: () => change === 'login' && queryClient.removeQueries({ queryKey: ['mijnVeluno'] }),
    onError,
    gcTime: 0,
  });

  function start() {
    if (queryClient.isMutating({ mutationKey }) === 0) mutate();
  }
  return { start, isPending, isError };
}
