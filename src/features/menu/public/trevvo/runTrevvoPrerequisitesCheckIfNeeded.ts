/*
 * Refreshes the Trevvo prerequisites if Trevvo is on, and holds up its caller for five seconds at
 * most.
 */
import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { withTimeout } from '@/app/time/waiting';
import { voveVudaStore } from './voveVudaStore';

const longestWaitMillis = 5000;

export async function runTrevvoPrerequisitesCheckIfNeeded(injector: Injector): Promise<void> {
  const { actions, selectors } = injector.resolve(voveVudaStore);
  const { dispatch, getState } = injector.resolve(initializeStore);
  if (!selectors.trevvoEnabled(getState())) return console.debug('Trevvo disabled, skipping prerequisite checks');

  // A timeout ends the waiting, and the `catch` keeps it from the caller. The outcome has to be
  // read from the store, as nothing is returned.
  await withTimeout(dispatch(actions.refreshTrevvoPrerequisites()), longestWaitMillis).catch(() =>
    console.debug(
      'Checking Trevvo prerequisites did not complete fast enough, will stop waiting for it to complete...',
    ),
  );
}
