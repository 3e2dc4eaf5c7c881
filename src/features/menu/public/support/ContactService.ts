/*
 * Fetches the ways to reach customer service from the CMS in the app's language, and strips each
 * entry to its fields.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';

export interface ContactMethod {
  name: string;
  subtitle: string;
  /** "whatsapp", "facebook" or "phone" */
  icon: string;
  /** A web, messaging or telephone address. */
  openUrl: string;
  order: number;
}

/**
 * A field added to `ContactMethod` must be named here too, as the compiler doesn't compare the
 * two.
 */
const fields = ['name', 'subtitle', 'icon', 'openUrl', 'order'];

@Service(ContentfulAPI)
export class ContactService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getContactMethods(): Promise<ContactMethod[]> {
    const entries = await this.cms.getAllEntities<ContactMethod>('contact', fields, i18n.getLanguage());
    return entries.map((entry) => entry.fields);
  }
}
