import { timeoutManager } from '@tanstack/react-query';
import { UsageSelectors } from '@/app/analytics/UsageSelectors';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { createQueryClient } from '@/app/queries/createQueryClient';
import { Injector } from '@/app/registry/Injector';
import { slices } from '@/app/start/slices';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { StoreComposition } from '@/app/store/StoreComposition';
import { configureVelunoSharedServices } from '@/app/travel-information/travelInformationClient';
import { selectLanguage } from '@/localisation/selectLanguage';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { plainStorage } from '@/platform/storage/plainStorage';
import { noUsage } from './noUsage';

// A query's timers run for minutes or hours after its test, and would keep Jest from ending.
timeoutManager.setTimeoutProvider({
  setTimeout: (callback, delay) => unreferenced(setTimeout(callback, delay)),
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: (callback, delay) => unreferenced(setInterval(callback, delay)),
  clearInterval: (timer) => clearInterval(timer),
});

/** Tests run in Node, whose timers are objects; the types are those of a phone. */
function unreferenced(timer: number): number {
  (timer as unknown as NodeJS.Timeout).unref();
  return timer;
}

interface TestAppOptions {
  /** Without one, every request fails as it does without a connection. */
  gateway?: { url: string };
  language?: 'nl' | 'en';
  /** Starts from what is in storage, as after a restart. */
  keepsStorage?: boolean;
}

/** The app without its views: the real registry, all slices restored, a query cache and the texts. */
export async function startTestApp({ gateway, language = 'en', keepsStorage }: TestAppOptions = {}) {
  if (!keepsStorage) await Promise.all([plainStorage.clear(), encryptedStorage.clear()]);
  selectLanguage(language);

  const baseURL = `${gateway?.url ?? 'http://127.0.0.1:1'}/api`;
  const tokens = new JWTGenerator();
  configureVelunoSharedServices({
    baseURL,
    headers: { Authorization: `Bearer ${tokens.generate()}` },
    timeoutMillis: 15_000,
  });

  const injector = new Injector();
  injector.bindTo(ApiGateway, new ApiGateway(baseURL, tokens));
  injector.bindTo(StoreComposition, new StoreComposition(slices));
  injector.bindTo(UsageSelectors, new UsageSelectors(noUsage));
  const persistor = injector.resolve(Persistor);
  await persistor.ready;

  const queryClient = createQueryClient({ retry: false, gcTime: Infinity });
  return { injector, store: injector.resolve(initializeStore), persistor, queryClient };
}

export type TestApp = Awaited<ReturnType<typeof startTestApp>>;
