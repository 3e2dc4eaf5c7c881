import { useQuery } from '@tanstack/react-query';
import { VibeSdk } from '../public/trevvo/VibeSdk';

const askedOnceAndForgotten = { retry: false, refetchInterval: false, staleTime: 0, gcTime: 0 } as const;

export function useUserDashboardUrlQuery(enabled: boolean) {
  return useQuery({
    queryKey: ['VibeSdk.profile.getUserDashboardUrl'],
    queryFn: () => VibeSdk.profile.getUserDashboardUrl(),
    enabled,
    ...askedOnceAndForgotten,
  });
}

/** The token is a secret, and stays out of the key. */
export function useAuthenticateUserDashboardSessionQuery(sessionToken: string) {
  return useQuery({
    queryKey: ['VibeSdk.profile.authenticateUserDashboardSession'],
    async queryFn() {
      if (await VibeSdk.profile.authenticateUserDashboardSession(sessionToken)) return true;
      throw new Error('VibeSdk.profile.authenticateUserDashboardSession returned false');
    },
    ...askedOnceAndForgotten,
    // A code signs in once: coming back to the app must not offer it again.
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
}
