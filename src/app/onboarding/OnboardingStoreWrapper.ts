import { Injector, Service } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';

/** For services, which live outside the views. */
@Service(Injector)
export class OnboardingStoreWrapper {
  private readonly store: AppStore;

  constructor(injector: Injector) {
    this.store = injector.resolve(initializeStore);
  }

  hasOnboarded(): boolean {
    return this.store.getState().onboarding.hasOnboarded;
  }
}
