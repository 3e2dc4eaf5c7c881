/*
 * Fetches the news in the language asked for and maps it to items with full web site addresses.
 */
import type { Language } from '@/localisation/textPair';
import { i18n } from '@/localisation/v2/i18n';
import { mapToNewsItem, type NewsItem } from './newsItem';
import type { WebContentfulApi } from './WebContentfulApi';

/** Bound in the registry at start-up, with the address of the web site. */
export class WebContentfulService {
  constructor(
    private readonly api: WebContentfulApi,
    private readonly baseUrl: string,
  ) {}

  get webSiteUrl(): string {
    const language = i18n.getLanguage();
    // Dutch pages stand at the root and others under their language code, so `en` adds `/en`.
    return language === 'nl' ? this.baseUrl : `${this.baseUrl}/${language}`;
  }

  async getNewsItems(language: Language, limit = 6, include = 10): Promise<NewsItem[]> {
    const answer = await this.api.getNewsItems(language === 'nl' ? 'nl-NL' : 'en-US', limit, include);
    // No answer is an error, whereas an answer without items gives an empty list.
    if (!answer) throw new Error('No news items response found');
    return mapToNewsItem(this.webSiteUrl, answer);
  }
}
