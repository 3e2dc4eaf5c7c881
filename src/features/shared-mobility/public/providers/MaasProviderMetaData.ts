import type { MaasTransport } from '@/features/planner/public/transport/modes';

export interface HowItWorksStep {
  title: string;
  description?: string;
  /** As the CMS gives it, without a scheme. */
  imageLink?: string;
}

/** What the editors tell of one kind of vehicle of one provider. */
export interface MaasModalityMetaData {
  modality: MaasTransport;
  howItWorks: HowItWorksStep[];
  fareInfo: string;
  /** Euros. */
  minimumFare: number;
  /** A table in Markdown. */
  fares: string;
}

export class MaasProviderMetaData {
  constructor(
    readonly brand: string,
    readonly modalities: MaasModalityMetaData[],
  ) {}

  getModalityMetaData(modality: MaasTransport): MaasModalityMetaData | undefined {
    return this.modalities.find((content) => content.modality === modality);
  }
}

/** By brand. */
export type MaasMetaData = ReadonlyMap<string, MaasProviderMetaData>;
