import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { type Injector, Service } from '@/app/registry/Injector';
import type { AppStore } from '@/app/store/initializeStore';
import { CmsTexts } from '@/localisation/CmsTexts';
import { createTextStore } from '@/localisation/createTextStore';
import { keepTextsInStep, refreshTexts } from '@/localisation/textRuntime';
import { i18n } from './i18n';
import { en, nl } from './textTable';

@Service(ContentfulAPI)
export class TranslationServiceV2 extends CmsTexts {
  constructor(cms: ContentfulAPI) {
    super(cms, 'translations-v2');
  }
}

export const i18nStoreV2 = createTextStore({
  name: 'i18nV2',
  service: TranslationServiceV2,
  builtInSince: nl.lastUpdate,
  updatingLine: 'updating V2 translation cache...',
});

export function initI18nV2(store: AppStore): void {
  keepTextsInStep(store, 'i18nV2', i18n, { en: en.translations, nl: nl.translations });
}

export function fetchTranslationsV2(injector: Injector): Promise<void> {
  return refreshTexts(injector, i18nStoreV2, {
    updated: 'V2 translations updated',
    failed: 'Failed to update V2 translations. The user is most likely offline:',
  });
}
