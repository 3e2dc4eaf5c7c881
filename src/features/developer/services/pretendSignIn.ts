import { configuration } from '@/app/configuration/configuration';
import { VibeSdk } from '@/features/menu/public/trevvo/VibeSdk';

const fixedAnswers = { auth: VibeSdk.auth, profile: VibeSdk.profile };

/**
 * Without an SDK nobody is ever signed in, and the dashboard login can't be tried. This makes the facade answer as for
 * someone who is, until a sign-out or a restart. The development gateway's page shows a code that it accepts.
 */
export function pretendSignIn(): void {
  VibeSdk.auth = {
    ...fixedAnswers.auth,
    isRegistered: async () => true,
    async logout() {
      Object.assign(VibeSdk, fixedAnswers);
      return true;
    },
  };
  VibeSdk.profile = {
    getUserDashboardUrl: async () => `${configuration.VELUNO_WEB_SITE_URL}/trevvo`,
    authenticateUserDashboardSession: async (sessionToken) => sessionToken.startsWith('trevvo-session:'),
  };
}

/** Makes the check of Trevvo's prerequisites fail, until a pretended sign-in or a restart. */
export function pretendFailure(): Error {
  const failure = new Error('The SDK does not answer');
  VibeSdk.auth = { ...fixedAnswers.auth, isRegistered: () => Promise.reject(failure) };
  return failure;
}
