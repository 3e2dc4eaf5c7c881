import { createNavigationContainerRef, type NavigationAction } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** For code outside the screens, such as the handling of notifications. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** While the app is still starting there is nothing to navigate: the action then waits. */
export function dispatchNavigationWhenAvailable(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
  else setTimeout(() => dispatchNavigationWhenAvailable(action), 100);
}
