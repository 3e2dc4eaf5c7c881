import { Log } from '@/app/log/Log';
import { restartApp } from '@/platform/restart/restartApp';
import type { Persistor } from './Persistor';

/** Rather goes on without a restart than loses anything by one. */
export async function restartOnceStored(persistor: Persistor): Promise<void> {
  try {
    await persistor.flush();
    await restartApp();
  } catch (error) {
    Log.error(error, 'Could not restart the app');
  }
}
