import { DateTime } from 'luxon';
import type { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import type { CmsEntity } from '@/app/cms/cmsPage';
import type { LanguageTexts } from './textCatalog';
import type { Language } from './textPair';
import { growTree, type TextTree } from './textTree';

export interface LanguageResources {
  /** When the CMS was asked, in milliseconds. */
  lastUpdate: number;
  translations: LanguageTexts;
}

interface Translation {
  /** The text's path, joined with "-". Only the Dutch value counts. */
  key: { nl: string };
  content: Partial<Record<Language, string>>;
}

/** The texts of one generation in the CMS. */
export class CmsTexts {
  constructor(
    private readonly cms: ContentfulAPI,
    private readonly contentType: string,
  ) {}

  async getLanguageResources(since: DateTime, disableCache = false): Promise<LanguageResources> {
    // Noted before asking, so that what changes meanwhile is asked for again the next time.
    const lastUpdate = DateTime.now().toMillis();
    const entries = await this.getTranslationsSince(since, disableCache);
    return { lastUpdate, translations: { en: growLanguage('en', entries), nl: growLanguage('nl', entries) } };
  }

  getTranslationsSince(since?: DateTime, disableCache = false): Promise<CmsEntity<Translation>[]> {
    return this.cms.getAllEntitiesWithLocales(this.contentType, ['key', 'content'], since, {
      order: 'fields.key',
      disableCache: disableCache ? 'true' : undefined,
    });
  }
}

function growLanguage(language: Language, entries: readonly CmsEntity<Translation>[]): TextTree {
  const texts = entries.map(({ fields: { key, content } }): [string, string] => [
    key.nl,
    language in content ? content[language]! : key.nl,
  ]);
  return growTree(new Map(texts));
}
