import type { JourneysResponse } from '@/app/travel-information/journeyPlanning';

export type Side = 'Earlier' | 'Later';

/** What one search has found so far. */
interface JourneyPages {
  /** Earliest first. */
  pages: JourneysResponse[];
  /** How many journeys at the front wait for "Earlier". */
  hiddenCount: number;
  /** The journey that fits the requested moment best. */
  preferredJourneyId?: string;
  /** How many journeys at the front have come in above those that the traveller was looking at. */
  earlierCount: number;
}

export const noPages: JourneyPages = { pages: [], hiddenCount: 0, earlierCount: 0 };

/** The list begins one journey before the preferred one. */
export function startWith(page: JourneysResponse): JourneyPages {
  const index = page.selectedJourneyIndex ?? -1;
  const preferredJourneyId = page.journeys[index]?.journeyId;
  const hiddenCount = preferredJourneyId ? Math.max(index - 1, 0) : 0;
  return { pages: [page], hiddenCount, preferredJourneyId, earlierCount: 0 };
}

export function addPage(found: JourneyPages, side: Side, page: JourneysResponse): JourneyPages {
  if (side === 'Later') return { ...found, pages: [...found.pages, page] };
  const earlierCount = page.journeys.length + found.hiddenCount + found.earlierCount;
  return { ...found, pages: [page, ...found.pages], hiddenCount: 0, earlierCount };
}
