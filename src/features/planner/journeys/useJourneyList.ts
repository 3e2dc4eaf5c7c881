import { useRef, useState } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneyRequestType, JourneysResponse } from '@/app/travel-information/journeyPlanning';
import type { TravelInformationError } from '@/app/travel-information/travelInformationError';
import { useDeepCompareEffect } from '@/design-system/hooks/useDeepCompareEffect';
import { CurrentLocationUnavailableError } from '../places/CurrentLocationUnavailableError';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import type { JourneyOptions, TimeOptions } from '../planning/JourneyOptions';
import { planJourneys } from '../planning/planJourneys';
import { mapToTravelInformationError } from '../planning/travelErrors';

export interface JourneyListRequest {
  locationFrom?: PlanJourneyLocation;
  locationTo?: PlanJourneyLocation;
  timeOptions: TimeOptions;
  journeyOptions: JourneyOptions;
}

export interface JourneyListState {
  allJourneys: Journey[];
  isInitialLoading: boolean;
  isLoadingEarlier: boolean;
  isLoadingLater: boolean;
  initialError?: TravelInformationError | CurrentLocationUnavailableError;
  earlierError?: TravelInformationError;
  laterError?: TravelInformationError;
  earlierJourneysPossible: boolean;
  laterJourneysPossible: boolean;
  /** The journey that fits the requested moment best. */
  preferredJourneyId?: string;
  /** How many journeys at the front have come in above the others. */
  earlierCount: number;
  reset(): Promise<void>;
  fetchEarlierPage(): Promise<void>;
  fetchInitialPage(): Promise<void>;
  fetchLaterPage(): Promise<void>;
}

interface Found {
  /** Earliest first. */
  pages: JourneysResponse[];
  /** How many journeys at the front wait for "Earlier". */
  hiddenCount: number;
  preferredJourneyId?: string;
  earlierCount: number;
}

interface SideState {
  isLoading: boolean;
  error?: TravelInformationError;
}

type Side = 'Earlier' | 'Later';

const idle: SideState = { isLoading: false };

/** One search and its pages. It searches anew by itself when the request reads differently. */
export function useJourneyList(request: JourneyListRequest, onReset?: () => 'abort' | 'continue'): JourneyListState {
  const [found, setFound] = useState<Found>({ pages: [], hiddenCount: 0, earlierCount: 0 });
  const [runningSearches, setRunningSearches] = useState(0);
  const [initialError, setInitialError] = useState<JourneyListState['initialError']>();
  const [sides, setSides] = useState<Record<Side, SideState>>({ Earlier: idle, Later: idle });
  /** Answers to an older search than this one are dropped. */
  const latestSearch = useRef(0);

  async function fetchInitialPage() {
    latestSearch.current += 1;
    const search = latestSearch.current;
    setRunningSearches((count) => count + 1);
    try {
      const page = await askPage(request, request.timeOptions.direction);
      if (search === latestSearch.current) setFound(startWith(page));
    } catch (error) {
      if (search === latestSearch.current) {
        setInitialError(error instanceof CurrentLocationUnavailableError ? error : mapToTravelInformationError(error));
      }
    } finally {
      setRunningSearches((count) => count - 1);
    }
  }

  async function fetchPage(side: Side) {
    if (sides[side].isLoading) return;
    const search = latestSearch.current;
    const settle = (state: SideState) => {
      if (search === latestSearch.current) setSides((all) => ({ ...all, [side]: state }));
    };
    settle({ isLoading: true });
    try {
      const neighbour = side === 'Earlier' ? found.pages[0] : found.pages.at(-1);
      const page = await askPage(request, side, neighbour?.requestState);
      if (search === latestSearch.current) setFound((all) => join(all, side, page));
      settle(idle);
    } catch (error) {
      settle({ isLoading: false, error: mapToTravelInformationError(error) });
    }
  }

  async function reset() {
    setFound(({ pages }) => ({ pages, hiddenCount: 0, earlierCount: 0 }));
    setInitialError(undefined);
    setSides({ Earlier: idle, Later: idle });
    await fetchInitialPage();
  }

  useDeepCompareEffect(() => {
    if (onReset?.() !== 'abort') reset();
  }, [request]);

  return {
    allJourneys: found.pages.flatMap(({ journeys }) => journeys).slice(found.hiddenCount),
    isInitialLoading: runningSearches > 0,
    isLoadingEarlier: sides.Earlier.isLoading,
    isLoadingLater: sides.Later.isLoading,
    initialError,
    earlierError: sides.Earlier.error,
    laterError: sides.Later.error,
    earlierJourneysPossible: found.pages[0]?.earlierJourneysPossible ?? false,
    laterJourneysPossible: found.pages.at(-1)?.laterJourneysPossible ?? false,
    preferredJourneyId: found.preferredJourneyId,
    earlierCount: found.earlierCount,
    reset,
    fetchEarlierPage: () => fetchPage('Earlier'),
    fetchInitialPage,
    fetchLaterPage: () => fetchPage('Later'),
  };
}

async function askPage(
  { locationFrom, locationTo, timeOptions, journeyOptions }: JourneyListRequest,
  requestType: JourneyRequestType,
  requestState?: string,
): Promise<JourneysResponse> {
  if (!locationFrom || !locationTo) throw new Error('Tried to plan a journey with required information missing');
  const { dateTime } = timeOptions;
  return planJourneys({ requestType, locationFrom, locationTo, dateTime, journeyOptions, requestState });
}

/** The list begins one journey before the preferred one. */
function startWith(page: JourneysResponse): Found {
  const index = page.selectedJourneyIndex ?? -1;
  const preferredJourneyId = page.journeys[index]?.journeyId;
  const hiddenCount = preferredJourneyId ? Math.max(index - 1, 0) : 0;
  return { pages: [page], hiddenCount, preferredJourneyId, earlierCount: 0 };
}

function join(found: Found, side: Side, page: JourneysResponse): Found {
  if (side === 'Later') return { ...found, pages: [...found.pages, page] };
  const earlierCount = page.journeys.length + found.hiddenCount + found.earlierCount;
  return { ...found, pages: [page, ...found.pages], hiddenCount: 0, earlierCount };
}
