/*
 * Puts together the content of each provider from a flat CMS page, in which entries refer to each
 * other by id. The mapping goes down from provider to modality to step, and looks up the links of
 * each level among the page's included entries. Any level throws when something required is
 * absent, and the catch around the provider turns that into a warning.
 */
import { type CmsAsset, type CmsEntity, type CmsEntityPage, getAsset, getEntry } from '@/app/cms/cmsPage';
import { brands, mapToBrand } from './brands';
import {
  type HowItWorksStep,
  type MaasMetaData,
  type MaasModalityMetaData,
  MaasProviderMetaData,
} from './MaasProviderMetaData';
import { mapToModality } from './modalities';

interface Link {
  sys: { id: string };
}

/**
 * All fields are optional, because the CMS may send an entry that is half filled in; the mapping
 * methods check them.
 */
export interface ProviderFields {
  brand?: string;
  modality?: Link[];
}

interface ModalityFields {
  modality?: string;
  howItWorks?: Link[];
  fareInfo?: string;
  minimumFare?: number;
  fares?: string;
}

interface StepFields {
  title?: string;
  description?: string;
  image?: Link;
}

/** Reads the providers from a page of the CMS. A provider with any fault is left out whole. */
export class MetaDataMapper {
  private readonly entries: CmsEntity[];
  private readonly assets: CmsAsset[];

  /**
   * Throws for the page as a whole when the linked parts are absent, since no provider could be
   * put together without them. Empty lists are accepted.
   */
  constructor(private readonly page: CmsEntityPage<ProviderFields>) {
    const { Entry, Asset } = page.includes ?? {};
    if (!Entry || !Asset) throw new Error('Contentful page does not include linked entries and assets');
    this.entries = Entry;
    this.assets = Asset;
  }

  mapToMetaData(): MaasMetaData {
    const providers = new Map<string, MaasProviderMetaData>();
    for (const { fields } of this.page.items) {
      try {
        const provider = this.mapToProvider(fields);
        // Stored under the mapped brand, by which locations look it up. If two entries have the
        // same brand, the later one wins.
        providers.set(provider.brand, provider);
      } catch (error) {
        console.warn('Error mapping MAAS provider', error);
      }
    }
    // Tells of known brands that are absent from the page or were left out above; the result is
    // returned all the same.
    for (const brand of brands) {
      if (!providers.has(brand)) console.warn(`Contentful response does not include data for provider ${brand}`);
    }
    return providers;
  }

  /**
   * An empty list of modalities is no fault and gives a provider without content.
   */
  private mapToProvider({ brand, modality }: ProviderFields): MaasProviderMetaData {
    if (!brand || !modality) throw incomplete('maasProvider');
    const modalities = this.follow<ModalityFields>(modality).map((fields) => this.mapToModalityMetaData(fields));
    return new MaasProviderMetaData(mapToBrand(brand), modalities);
  }

  private mapToModalityMetaData(fields: ModalityFields): MaasModalityMetaData {
    const { modality, howItWorks, fareInfo, minimumFare, fares } = fields;
    // A minimum fare of 0 counts as incomplete as well, and so does an empty text.
    if (!modality || !howItWorks || !fareInfo || !minimumFare || !fares) throw incomplete('maasProvider/modality');
    const steps = this.follow<StepFields>(howItWorks).map((step) => this.mapToHowItWorks(step));
    return { modality: mapToModality(modality), howItWorks: steps, fareInfo, minimumFare, fares };
  }

  private mapToHowItWorks({ title, description, image }: StepFields): HowItWorksStep {
    if (!title) throw incomplete('maasProvider/modality/howItWorks');
    // A step without an image, or with a link to one that isn't in the page, is still kept.
    return { title, description, imageLink: image && getAsset(image.sys.id, this.assets) };
  }

  /** Passes over links to entries that the page doesn't include. */
  private follow<Fields>(links: Link[]): Fields[] {
    // The empty array makes flatMap drop the link, so the result can be shorter than `links`.
    return links.flatMap(({ sys }) => (getEntry(sys.id, this.entries)?.fields as Fields | undefined) ?? []);
  }
}

function incomplete(content: string): Error {
  return new Error(`Incomplete ${content} metadata from contentful`);
}
