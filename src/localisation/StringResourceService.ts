import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { i18n } from './v1/i18n';

interface StringResource {
  key: string;
  value: string;
}

/** Texts of the CMS that steer the app rather than being shown. */
@Service(ContentfulAPI)
export class StringResourceService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getStringResource(key: string): Promise<string> {
    const { items } = await this.cms.getEntities<StringResource>(
      'stringResource',
      ['key', 'value'],
      i18n.getLanguage(),
      0,
      undefined,
      { 'fields.key[match]': key },
    );
    // The CMS also finds keys that hold more than the one asked for.
    const [found, ...others] = items.filter((item) => item.fields.key === key);
    if (!found || others.length > 0) throw new Error(`Error: String resource with key ${key} not found`);
    return found.fields.value;
  }
}
