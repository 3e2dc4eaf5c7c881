import { Log } from '@/app/log/Log';
import type { Persistor } from './Persistor';

/** Kept when the stored state is restored and then `beforeLift` has ended, well or not. */
export async function whenLifted(persistor: Persistor, beforeLift: () => Promise<unknown>): Promise<void> {
  try {
    await persistor.ready;
    await beforeLift();
  } catch (error) {
    Log.error(error, 'A step before the first view failed');
  }
}
