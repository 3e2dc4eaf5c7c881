/*
 * Reads the providers' content from the CMS and keeps the mapped result for each language as long
 * as the service lives.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';
import type { MaasMetaData } from './MaasProviderMetaData';
import { MetaDataMapper, type ProviderFields } from './MetaDataMapper';

/** The providers' content, read once for each language that the traveller uses. */
@Service(ContentfulAPI)
export class MaasMetaDataService {
  private readonly byLanguage = new Map<string, MaasMetaData>();

  constructor(private readonly cms: ContentfulAPI) {}

  async getMaasProvidersMetaData(): Promise<MaasMetaData> {
    const language = i18n.getLanguage();
    // If the request or the mapping fails, this throws before anything is stored, so the next call
    // tries again.
    const metaData = this.byLanguage.get(language) ?? (await this.retrieveMaasProvidersMetaData());
    this.byLanguage.set(language, metaData);
    return metaData;
  }

  async retrieveMaasProvidersMetaData(): Promise<MaasMetaData> {
    // Two levels of links take in the content for each modality and its steps, which
    // MetaDataMapper looks up within the page.
    const page = await this.cms.getEntities<ProviderFields>(
      'maas-provider',
      ['brand', 'modality'],
      i18n.getLanguage(),
      0,
      undefined,
      { include: '2' },
    );
    return new MetaDataMapper(page).mapToMetaData();
  }
}
