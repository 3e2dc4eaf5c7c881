/*
 * Turns the raw search result into the props that the result cards take. The hook wraps the joined
 * search query and converts its data through `select`, so the cache keeps the raw lines and stops.
 * While a new text loads, the previous result stays available as placeholder data.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { TimeTableLine } from '@/app/travel-information/line';
import type { Stop } from '@/app/travel-information/stop';
import type { TransportType } from '@/app/travel-information/transportType';
import type { OperatorLinesLabelProps } from '@/design-system/cards/OperatorLinesLabel';
import type { QueryOptions } from '../public/QueryOptions';
import { groupByTransportTypeAndOperator } from '../public/stops/groupByTransportTypeAndOperator';
import { mapToStopControllerProps, type StopControllerProps } from '../public/stops/StopControllerProps';
import type { ByTransportType } from './matchLines';
import { type LinesAndStops, useTransportTypesWithLinesAndStopsByQueryQuery } from './searchQuery';

export interface TransportTypeLineProps {
  transportType: TransportType;
  /**
   * Taken from the line's dataOwnerCode.
   */
  operatorCode: string;
  lineName: string;
  linePlanningNumber: string;
  operatorName: string;
}

export interface StopWithOperatorsProps extends StopControllerProps {
  operatorLinesLabels: OperatorLinesLabelProps[];
}

export interface SearchResult {
  transportTypesWithLines: ByTransportType<TransportTypeLineProps>;
  stops: StopWithOperatorsProps[];
}

export function useSearchedTransportTypesWithLinesAndStopsQuery(
  searchText: string,
  options?: QueryOptions<LinesAndStops, SearchResult>,
) {
  // `select` follows the caller's options and so can't be replaced, whereas retry and
  // placeholderData can.
  return useTransportTypesWithLinesAndStopsByQueryQuery(searchText, {
    // The questions that it consists of are repeated by themselves.
    retry: false,
    placeholderData: keepPreviousData,
    ...options,
    select: mapToResponse,
  });
}

/**
 * Defined outside the hook, so the function stays the same between renders and the query needn't
 * convert unchanged data again.
 */
function mapToResponse({ transportTypesWithLines, stops }: LinesAndStops): SearchResult {
  // Types keep their order and lines stay under the type they were found for.
  return {
    transportTypesWithLines: Object.fromEntries(
      Object.entries(transportTypesWithLines).map(([type, lines]) => [type, lines.map(mapToTransportTypeLineProps)]),
    ),
    stops: stops.map(mapToStopWithOperatorsProps),
  };
}

function mapToTransportTypeLineProps(line: TimeTableLine): TransportTypeLineProps {
  return {
    transportType: line.transportType,
    operatorCode: line.dataOwnerCode,
    lineName: line.linePublicName,
    linePlanningNumber: line.linePlanningNumber,
    operatorName: line.operatorName,
  };
}

function mapToStopWithOperatorsProps(stop: Stop): StopWithOperatorsProps {
  // A stop with "Train" among its categories gets one train label without line names, even if it
  // has other categories or lines. Other stops get labels grouped by type and operator; missing
  // lines count as an empty list.
  return {
    ...mapToStopControllerProps(stop),
    operatorLinesLabels: stop.stopCategories.includes('Train')
      ? [{ transportType: 'Train', lineNames: [] }]
      : groupByTransportTypeAndOperator(stop.lines ?? []),
  };
}
