/*
 * Leads back to the account's root on a notAuthorized error and ignores others. An answer that
 * arrives after unmounting doesn't navigate, as the customer may be elsewhere by then.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { MijnVelunoError } from '../public/client/MijnVelunoError';

export function useNavigationMijnVeluno() {
  const navigator = useAppNavigator();
  const isMounted = useIsMountedRef();

  return {
    navigateToOverviewWhenNotAuthorized(error: unknown): void {
      if (error === MijnVelunoError.notAuthorized && isMounted.current) navigator.menu.mijnVeluno.navigateTo();
    },
  };
}
