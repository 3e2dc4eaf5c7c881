import { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { StoreComposition } from '@/app/store/StoreComposition';
import { plainStorage } from '@/platform/storage/plainStorage';
import { OnboardingStoreWrapper } from './OnboardingStoreWrapper';
import { onboardingStore } from './onboardingStore';

test.each([
  [1, false],
  [2, true],
])('a traveller who onboarded in version %i of the record counts as onboarded: %s', async (version, expected) => {
  await plainStorage.setItem(
    'persist:@veluno-redux/onboarding',
    JSON.stringify({ hasOnboarded: true, _persist: { version } }),
  );
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ onboarding: onboardingStore }));
  const wrapper = injector.resolve(OnboardingStoreWrapper);
  await injector.resolve(Persistor).ready;
  expect(wrapper.hasOnboarded()).toBe(expected);

  injector.resolve(initializeStore).dispatch(injector.resolve(onboardingStore).actions.setHasOnboarded());
  expect(wrapper.hasOnboarded()).toBe(true);
});
