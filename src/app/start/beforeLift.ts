import { onboardingStore } from '@/app/onboarding/onboardingStore';
import { settingsStore } from '@/app/settings/settingsStore';
import { fetchTranslations } from '@/localisation/v1/textRuntime';
import { fetchTranslationsV2 } from '@/localisation/v2/textRuntime';
import { analytics, injector, store } from './singletons';

/** Between the restored state and the first view: what every screen may rely on. */
export async function beforeLift(locationPermission: Promise<boolean>): Promise<void> {
  analytics.startSession();
  skipOnboarding();
  await savePermissions(locationPermission);
  await Promise.all([injector.resolve(fetchTranslationsV2), injector.resolve(fetchTranslations)]);
}

/** There is no onboarding yet, and much waits for its end. */
function skipOnboarding(): void {
  if (!store.getState().onboarding.hasOnboarded) {
    store.dispatch(injector.resolve(onboardingStore).actions.setHasOnboarded());
  }
}

async function savePermissions(locationPermission: Promise<boolean>): Promise<void> {
  const { setSetting } = injector.resolve(settingsStore).actions;
  store.dispatch(setSetting({ setting: 'hasLocationPermission', value: await locationPermission }));
}
