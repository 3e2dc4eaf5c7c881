import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import { Persistor } from '@/app/store/persistence/Persistor';
import { withTimeout } from '../time/waiting';

/**
 * Steps begin in their order and run side by side; one that needs another awaits `injector.resolve(thatStep)`.
 * A step may end after the first view has shown, so it adds to the state as it is by then, and never writes back what
 * it read before.
 */
export type StartStep = (injector: Injector) => unknown;

export interface StartSteps {
  /** These don't touch the stored state. */
  whileRestoring: readonly StartStep[];
  onceRestored: readonly StartStep[];
}

/** On a later start the last one's texts and products will do, and there may be a ticket to show. */
const longestWaitMillis = { firstStart: 5000, laterStart: 1000 };

/** Resolves when the state is restored and the steps have ended, well or not, or have had their time. */
export async function runStartSteps(injector: Injector, { whileRestoring, onceRestored }: StartSteps): Promise<void> {
  const persistor = injector.resolve(Persistor);
  const running = whileRestoring.map((step) => run(step, injector));
  await persistor.ready;
  running.push(...onceRestored.map((step) => run(step, injector)));

  const longestWait = longestWaitMillis[persistor.isFirstStart ? 'firstStart' : 'laterStart'];
  await withTimeout(Promise.all(running), longestWait).catch(() => {});
}

async function run(step: StartStep, injector: Injector): Promise<void> {
  try {
    await injector.resolve(step);
  } catch (error) {
    Log.error(error, 'A step before the first view failed');
  }
}
