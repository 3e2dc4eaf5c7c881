import { onboardingStore } from '@/app/onboarding/onboardingStore';
import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';

/** There is no onboarding yet, and much waits for its end. */
export function skipOnboarding(injector: Injector): void {
  injector.resolve(initializeStore).dispatch(injector.resolve(onboardingStore).actions.setHasOnboarded());
}
