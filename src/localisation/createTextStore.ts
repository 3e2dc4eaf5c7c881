import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { Injector, Token } from '@/app/registry/Injector';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { CmsTexts, LanguageResources } from './CmsTexts';
import type { LanguageTexts } from './textCatalog';
import { deepMerge } from './textTree';

interface I18nState {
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

interface Options {
  name: 'i18n' | 'i18nV2';
  service: Token<CmsTexts>;
  /** When the built-in texts were taken from the CMS, in milliseconds. */
  builtInSince: number;
  updatingLine: string;
}

const initialState: I18nState = { translations: { en: {}, nl: {} } };

/** The slice that keeps the texts of one generation that the CMS has sent. */
export function createTextStore({ name, service, builtInSince, updatingLine }: Options) {
  return (injector: Injector) => {
    const texts = injector.resolve(service);
    const updateCache = createAsyncThunk<LanguageResources, void, { state: RootState }>(
      `${name}/updateCache`,
      (_, { getState }) => {
        console.debug(updatingLine);
        const { lastUpdate = builtInSince } = getState()[name];
        // One in the future was noted while the phone's clock was wrong, and would keep every change away.
        const isPossible = lastUpdate <= DateTime.now().toMillis();
        return texts.getLanguageResources(DateTime.fromMillis(isPossible ? lastUpdate : builtInSince));
      },
    );

    const reducer = (state = initialState, action: UnknownAction): I18nState => {
      if (!updateCache.fulfilled.match(action)) return state;
      const { lastUpdate, translations } = action.payload;
      const merge = (language: 'en' | 'nl') => deepMerge(state.translations[language], translations[language]);
      return { ...state, lastUpdate, translations: { en: merge('en'), nl: merge('nl') } };
    };

    const persistence = {
      key: `@veluno-redux/${name}`,
      storage: plainStorage,
      version: 1,
      migrations: { 1: () => initialState },
    };
    return { reducer: persistReducer(persistence, reducer), actions: { updateCache } };
  };
}

export type TextStore = ReturnType<typeof createTextStore>;
