import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { CmsTexts } from '@/localisation/CmsTexts';
import { createTextRuntime } from '@/localisation/textRuntime';
import { i18n } from './i18n';
import { translations } from './textTable';

@Service(ContentfulAPI)
export class TranslationService extends CmsTexts {
  constructor(cms: ContentfulAPI) {
    super(cms, 'translations');
  }
}

export const {
  storeFactory: i18nStore,
  tieToStore: initI18n,
  refresh: fetchTranslations,
} = createTextRuntime({
  slice: 'i18n',
  service: TranslationService,
  builtIn: translations,
  catalog: i18n,
  console: {
    updating: 'updating translation cache...',
    updated: 'Translations updated',
    failed: 'Failed to update translations. The user is most likely offline:',
  },
});
