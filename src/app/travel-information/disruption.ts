import type { TransportType } from './transportType';

export type DisruptionLanguage = 'nl' | 'en';

/** In the order of the filter; the list of disruptions shows them the other way round, the urgent ones first. */
export const planningCategories = ['Planned', 'Unexpected'] as const;
export type PlanningCategory = (typeof planningCategories)[number];

export type ConveyanceType = 'Elevator' | 'Escalator';

export interface AffectedLine {
  transportType: TransportType;
  publicName: string;
}

/** A disruption of one or more lines. */
export interface TransportDisruption {
  key: string;
  title: string;
  description: string;
  planningCategory: PlanningCategory;
  affectedLines: AffectedLine[];
  startDate: string;
  endDate: string | null;
  lastUpdated: string;
}

/** A lift or escalator that is out of order. */
export interface ConveyanceDisruption {
  id: string;
  title: string;
  shortText: string;
  description?: string | null;
  lines: AffectedLine[];
  exits: { name: string }[];
  conveyance: { type: ConveyanceType };
  lastUpdated: string;
  endDate?: string | null;
}

/** A disruption of one leg of a journey, in both languages; other operators may give no text at all. */
export interface LegDisruption {
  key: string;
  texts: Partial<Record<DisruptionLanguage, string>>;
}

export interface GetDisruptionsRequest {
  language: DisruptionLanguage;
}
