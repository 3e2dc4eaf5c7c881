/*
 * Lets code outside React read the settings of the slice, by applying its selectors to the shared
 * store.
 */
import { Injector, Service } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { stopwiseStore } from './stopwiseStore';

/** The slice as services read it. */
@Service(Injector)
export class StopwiseStoreWrapper {
  private readonly store;
  private readonly selectors;

  constructor(injector: Injector) {
    this.store = injector.resolve(initializeStore);
    this.selectors = injector.resolve(stopwiseStore).selectors;
  }

  /**
   * The state is read anew at each call, so a caller gets the current value but isn't told of
   * later changes.
   */
  getIsEnabled(): boolean {
    return this.selectors.isEnabled(this.store.getState());
  }

  getProfile(): AccessibilityProfile {
    return this.selectors.profile(this.store.getState());
  }
}
