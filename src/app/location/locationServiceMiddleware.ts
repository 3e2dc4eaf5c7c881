import { isAction, type Middleware } from '@reduxjs/toolkit';
import { Log } from '@/app/log/Log';

let locationService: { startWatching(): void } | undefined;

/** The store is made before the service, which needs it: so the service makes itself known. */
export function watchAfterOnboarding(service: { startWatching(): void }): void {
  locationService = service;
}

export const locationServiceMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (!isAction(action) || action.type !== 'onboarding/setHasOnboarded') return result;
  if (locationService) locationService.startWatching();
  else {
    const error = new Error('No LocationService instance found');
    Log.error(error, 'Onboarding done, but no LocationService instance to call startWatching on');
  }
  return result;
};
