import { loadFonts } from '@/design-system/typography/loadFonts';
import { runStartSteps } from './runStartSteps';
import { injector } from './singletons';
import { startSteps } from './startSteps';

/** All that the first view waits for; never fails. */
export async function prepareFirstView(): Promise<void> {
  await Promise.allSettled([runStartSteps(injector, startSteps), loadFonts()]);
}
