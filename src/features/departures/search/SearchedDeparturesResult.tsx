import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import type { TransportType } from '@/app/travel-information/transportType';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { StopWithOperatorsCard } from './StopWithOperatorsCard';
import type { SearchResult } from './searchResult';
import { TransportTypeWithLinesCard } from './TransportTypeWithLinesCard';

export function SearchedDeparturesResult({ searchResult }: { searchResult: UseQueryResult<SearchResult> }) {
  useAnnouncedResults(searchResult.data && countOf(searchResult.data));
  if (searchResult.isPending) return <Spinner />;
  if (searchResult.isError || countOf(searchResult.data) === 0) {
    const { stopsListError, searchedStopsError } = i18n.departures;
    const texts = isNetworkError(searchResult.error)
      ? stopsListError.networkError
      : searchedStopsError.noStopsFoundError;
    return <LumoraCard type="oeps" {...texts} testID="stops-list-error" />;
  }
  return (
    <View style={flexStyles.gap12}>
      <SearchedTransportTypesWithLinesList transportTypesWithLines={searchResult.data.transportTypesWithLines} />
      <SearchedStopsList stops={searchResult.data.stops} />
    </View>
  );
}

function countOf({ transportTypesWithLines, stops }: SearchResult): number {
  return stops.length + Object.values(transportTypesWithLines).flat().length;
}

function SearchedTransportTypesWithLinesList({
  transportTypesWithLines,
}: Pick<SearchResult, 'transportTypesWithLines'>) {
  return Object.entries(transportTypesWithLines).map(([transportType, lines]) => (
    <TransportTypeWithLinesCard key={transportType} transportType={transportType as TransportType} lines={lines} />
  ));
}

function SearchedStopsList({ stops }: Pick<SearchResult, 'stops'>) {
  return stops.map((stop) => <StopWithOperatorsCard key={stop.stopCode} {...stop} />);
}
