import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { type Injector, Service } from '@/app/registry/Injector';
import type { AppStore } from '@/app/store/initializeStore';
import { CmsTexts } from '@/localisation/CmsTexts';
import { createTextStore } from '@/localisation/createTextStore';
import { keepTextsInStep, refreshTexts } from '@/localisation/textRuntime';
import { i18n } from './i18n';
import { translations as builtIn } from './textTable';

@Service(ContentfulAPI)
class TranslationService extends CmsTexts {
  constructor(cms: ContentfulAPI) {
    super(cms, 'translations');
  }
}

export const i18nStore = createTextStore({
  name: 'i18n',
  service: TranslationService,
  builtInSince: builtIn.lastUpdate,
  updatingLine: 'updating translation cache...',
});

export function initI18n(store: AppStore): void {
  keepTextsInStep(store, 'i18n', i18n, builtIn.translations);
}

export function fetchTranslations(injector: Injector): Promise<void> {
  return refreshTexts(injector, i18nStore, {
    updated: 'Translations updated',
    failed: 'Failed to update translations. The user is most likely offline:',
  });
}
