import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { CmsTexts } from '@/localisation/CmsTexts';
import { createTextRuntime } from '@/localisation/textRuntime';
import { i18n } from './i18n';
import { en, nl } from './textTable';

@Service(ContentfulAPI)
export class TranslationServiceV2 extends CmsTexts {
  constructor(cms: ContentfulAPI) {
    super(cms, 'translations-v2');
  }
}

export const {
  storeFactory: i18nStoreV2,
  tieToStore: initI18nV2,
  refresh: fetchTranslationsV2,
} = createTextRuntime({
  slice: 'i18nV2',
  service: TranslationServiceV2,
  builtIn: { lastUpdate: nl.lastUpdate, translations: { nl: nl.translations, en: en.translations } },
  catalog: i18n,
  console: {
    updating: 'updating V2 translation cache...',
    updated: 'V2 translations updated',
    failed: 'Failed to update V2 translations. The user is most likely offline:',
  },
});
