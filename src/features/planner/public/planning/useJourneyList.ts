/*
 * Keeps a journey search as a list of pages that can grow at both ends. Asking for a first page
 * opens a new search with its own abort signal and aborts the one before; an answer that comes in
 * after its search was aborted changes neither the list nor the errors. Pages at the earlier and
 * later side belong to the search held in the ref, and do nothing while there is none. The
 * requests go through one helper that hands failures back as values, which then end up as the
 * error of the first page or of the side that asked.
 */
import { useRef, useState } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneyRequestType, JourneysResponse } from '@/app/travel-information/journeyPlanning';
import type { TravelInformationError } from '@/app/travel-information/travelInformationError';
import { useDeepCompareEffect } from '@/design-system/hooks/useDeepCompareEffect';
import { CurrentLocationUnavailableError } from '../places/CurrentLocationUnavailableError';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import type { JourneyOptions, TimeOptions } from './JourneyOptions';
import { addPage, noPages, type Side, startWith } from './journeyPages';
import { planJourneys } from './planJourneys';
import { mapToTravelInformationError } from './travelErrors';

export interface JourneyListRequest {
  /**
   * Both ends may still be missing. Searching then gives an error instead of a request.
   */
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
  preferredJourneyId?: string;
  reset(): Promise<void>;
  fetchEarlierPage(): Promise<void>;
  fetchInitialPage(): Promise<void>;
  fetchLaterPage(): Promise<void>;
  /** How many journeys at the front have come in above the others. */
  earlierCount: number;
}

/** All that is asked between one first page and the next; whatever comes in after its end is dropped. */
interface Search {
  /**
   * Its signal goes with each request of this search, so one abort ends the first page and both
   * sides.
   */
  end: AbortController;
  loadingSides: Set<Side>;
}

interface SideState {
  isLoading: boolean;
  error?: TravelInformationError;
}

const idle: SideState = { isLoading: false };
const bothIdle: Record<Side, SideState> = { Earlier: idle, Later: idle };

/** One search and its pages. It searches anew by itself when the request reads differently. */
export function useJourneyList(request: JourneyListRequest, onReset?: () => 'abort' | 'continue'): JourneyListState {
  const [found, setFound] = useState(noPages);
  // A count and not a flag, because an aborted search may end after its successor began. With two
  // running, the end of the first brings 2 to 1, and the list still reads as loading.
  const [runningSearches, setRunningSearches] = useState(0);
  const [initialError, setInitialError] = useState<JourneyListState['initialError']>();
  const [sides, setSides] = useState(bothIdle);
  const latestSearch = useRef<Search>(undefined);

  async function fetchInitialPage() {
    latestSearch.current?.end.abort();
    const end = new AbortController();
    latestSearch.current = { end, loadingSides: new Set() };
    // Side requests of the aborted search no longer write their state, so their loading marks and
    // errors are cleared here.
    setSides(bothIdle);
    setRunningSearches((count) => count + 1);
    const { page, error } = await askPage(request, request.timeOptions.direction, end.signal);
    // This comes before the check for an abort: an aborted search must be counted off too, or the
    // loading state would never end.
    setRunningSearches((count) => count - 1);
    if (end.signal.aborted) return;
    if (page) setFound(startWith(page));
    else setInitialError(error instanceof CurrentLocationUnavailableError ? error : mapToTravelInformationError(error));
  }

  async function fetchPage(side: Side) {
    const search = latestSearch.current;
    // The set is read from the ref because state changes only with the next render. Two quick
    // calls from the same render would both find the side idle there.
    if (!search || search.loadingSides.has(side)) return;
    search.loadingSides.add(side);
    setSides((all) => ({ ...all, [side]: { isLoading: true } }));
    // An earlier page continues from the first page in the list, a later one from the last.
    // Without pages there is no request state to pass on.
    const neighbour = side === 'Earlier' ? found.pages[0] : found.pages.at(-1);
    const { page, error } = await askPage(request, side, search.end.signal, neighbour?.requestState);
    // Taken from the set of its own search, so a late answer cannot release a side that a newer
    // search is loading.
    search.loadingSides.delete(side);
    if (search.end.signal.aborted) return;
    if (page) setFound((all) => addPage(all, side, page));
    const state = page ? idle : { isLoading: false, error: mapToTravelInformationError(error) };
    setSides((all) => ({ ...all, [side]: state }));
  }

  async function reset() {
    // The old pages stay until the new first page replaces them, and also when that search fails.
    // The other fields go back to those of an empty list.
    setFound(({ pages }) => ({ ...noPages, pages }));
    setInitialError(undefined);
    await fetchInitialPage();
  }

  useDeepCompareEffect(() => {
    if (onReset?.() !== 'abort') reset();
    // The ref is read at cleanup, so this ends the latest search, whether the effect or a caller
    // of the hook started it. It runs before a changed request is searched and when the component
    // goes away.
    return () => latestSearch.current?.end.abort();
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
    reset,
    fetchEarlierPage: () => fetchPage('Earlier'),
    fetchInitialPage,
    fetchLaterPage: () => fetchPage('Later'),
    earlierCount: found.earlierCount,
  };
}

type Answer = { page: JourneysResponse; error?: undefined } | { page?: undefined; error: unknown };

async function askPage(
  { locationFrom, locationTo, timeOptions, journeyOptions }: JourneyListRequest,
  requestType: JourneyRequestType,
  signal: AbortSignal,
  requestState?: string,
): Promise<Answer> {
  try {
    // Thrown inside the try, so missing places reach the caller in the same way as a failed
    // request.
    if (!locationFrom || !locationTo) throw new Error('Tried to plan a journey with required information missing');
    const { dateTime } = timeOptions;
    const request = { requestType, locationFrom, locationTo, dateTime, journeyOptions, requestState };
    return { page: await planJourneys(request, signal) };
  } catch (error) {
    return { error };
  }
}
