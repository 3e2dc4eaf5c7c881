/*
 * Fetches the support questions from the CMS in the app's language, and adds their type to the
 * route records of the navigation.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';

export type FaqCategory = 'self-service' | 'faq' | 'legal';

export interface FaqQuestion {
  title: string;
  subtitle?: string;
  /**
   * The `faq` selector of `customerSupportStore` filters on this value.
   */
  category: FaqCategory;
  /** Markdown */
  content?: string;
  /**
   * `FAQScreen` shows its button only when this and `buttonUrl` are both filled.
   */
  buttonText?: string;
  buttonUrl?: string;
  /** The question has no screen of its own, and opens `buttonUrl`. */
  isDirectLink?: boolean;
}

/**
 * Merges into the shared interface for the type checker alone; nothing happens at run time.
 */
declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    FaqQuestion: FaqQuestion;
  }
}

const fields = ['title', 'subtitle', 'category', 'content', 'buttonText', 'buttonUrl', 'isDirectLink'];

@Service(ContentfulAPI)
export class FAQService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getFAQ(): Promise<FaqQuestion[]> {
    const entries = await this.cms.getAllEntities<FaqQuestion>('faq', fields, i18n.getLanguage());
    return entries.map((entry) => entry.fields);
  }
}
