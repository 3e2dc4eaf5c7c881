import type { Injector } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import type { TextStore } from './createTextStore';
import type { LanguageTexts } from './textCatalog';
import { updateTexts } from './updateTexts';

const MAX_WAIT_MILLIS = 5000;

/** Shows the texts of the CMS as soon as the store has them, over the built-in ones. */
export function keepTextsInStep(
  store: AppStore,
  name: 'i18n' | 'i18nV2',
  catalog: { setContent(content: LanguageTexts): void },
  builtIn: LanguageTexts,
): void {
  store.onUpdate(
    (state) => state[name].translations,
    ({ en, nl }) => catalog.setContent({ en: updateTexts(builtIn.en, en), nl: updateTexts(builtIn.nl, nl) }),
  );
}

/** Never fails, and holds the start up for 5 seconds at most; the refresh itself then goes on. */
export function refreshTexts(
  injector: Injector,
  textStore: TextStore,
  lines: { updated: string; failed: string },
): Promise<void> {
  const { updateCache } = injector.resolve(textStore).actions;
  const { dispatch } = injector.resolve(initializeStore);
  return new Promise((resolve) => {
    const timer = setTimeout(() => {
      console.debug('Localization refresh timed out. Continuing...');
      resolve();
    }, MAX_WAIT_MILLIS);

    dispatch(updateCache()).then((result) => {
      if (updateCache.fulfilled.match(result)) console.debug(lines.updated);
      else console.warn(lines.failed, result.error.message);
      clearTimeout(timer);
      resolve();
    });
  });
}
