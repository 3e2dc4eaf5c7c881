import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { Injector, Token } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { CmsTexts, LanguageResources } from './CmsTexts';
import type { LanguageTexts } from './textCatalog';
import { deepMerge } from './textTree';
import { updateTexts } from './updateTexts';

export interface I18nState {
  /** What the CMS has sent so far. */
  translations: LanguageTexts;
  /** When the last refresh that succeeded has started, in milliseconds. */
  lastUpdate?: number;
}

declare module '@/app/store/RootState' {
  interface RootState {
    i18n: Persisted<I18nState>;
    i18nV2: Persisted<I18nState>;
  }
}

/** What sets the two generations of texts apart. */
interface Generation {
  slice: 'i18n' | 'i18nV2';
  service: Token<CmsTexts>;
  builtIn: { lastUpdate: number; translations: LanguageTexts };
  catalog: { setContent(content: LanguageTexts): void };
  console: { updating: string; updated: string; failed: string };
}

const initialState: I18nState = { translations: { en: {}, nl: {} } };
const MAX_WAIT_MILLIS = 5000;

export function createTextRuntime({ slice, service, builtIn, catalog, console: lines }: Generation) {
  function storeFactory(injector: Injector) {
    const texts = injector.resolve(service);
    const updateCache = createAsyncThunk<LanguageResources, void, { state: RootState }>(
      `${slice}/updateCache`,
      (_, { getState }) => {
        console.debug(lines.updating);
        const since = getState()[slice].lastUpdate ?? builtIn.lastUpdate;
        return texts.getLanguageResources(DateTime.fromMillis(since));
      },
    );
    const reducer = (state = initialState, action: UnknownAction): I18nState => {
      if (!updateCache.fulfilled.match(action)) return state;
      const { lastUpdate, translations } = action.payload;
      return {
        ...state,
        lastUpdate,
        translations: {
          en: deepMerge(state.translations.en, translations.en),
          nl: deepMerge(state.translations.nl, translations.nl),
        },
      };
    };
    const persistence = {
      key: `@veluno-redux/${slice}`,
      storage: plainStorage,
      version: 1,
      migrations: { 1: () => initialState },
    };
    return { reducer: persistReducer(persistence, reducer), actions: { updateCache } };
  }

  /** Shows the texts of the CMS as soon as the store has them. */
  function tieToStore(store: AppStore): void {
    store.onUpdate(
      (state) => state[slice].translations,
      ({ en, nl }) =>
        catalog.setContent({
          en: updateTexts(builtIn.translations.en, en),
          nl: updateTexts(builtIn.translations.nl, nl),
        }),
    );
  }

  /** Never fails, and holds the start up for 5 seconds at most; the refresh itself then goes on. */
  async function refresh(injector: Injector): Promise<void> {
    const { updateCache } = injector.resolve(storeFactory).actions;
    const refreshed = injector
      .resolve(initializeStore)
      .dispatch(updateCache())
      .then((result) => {
        if (updateCache.fulfilled.match(result)) console.debug(lines.updated);
        else console.warn(lines.failed, result.error.message);
      });
    await new Promise<void>((resolve) => {
      const timer = setTimeout(() => {
        console.debug('Localization refresh timed out. Continuing...');
        resolve();
      }, MAX_WAIT_MILLIS);
      refreshed.then(() => {
        clearTimeout(timer);
        resolve();
      });
    });
  }

  return { storeFactory, tieToStore, refresh };
}
