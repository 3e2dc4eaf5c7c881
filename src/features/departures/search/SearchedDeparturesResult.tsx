/*
 * Shows the outcome of a departures search: cards with matching lines per transport type, followed
 * by cards with stops. The query comes in from the caller; this component counts its results, has
 * them announced, and leaves the choice between content, failure and "nothing found" to QueryView.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import type { TransportType } from '@/app/travel-information/transportType';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { flexStyles } from '@/design-system/style/flexStyles';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { StopWithOperatorsCard } from './StopWithOperatorsCard';
import type { SearchResult } from './searchResult';
import { TransportTypeWithLinesCard } from './TransportTypeWithLinesCard';

export function SearchedDeparturesResult({ searchResult }: { searchResult: UseQueryResult<SearchResult> }) {
  const { stopsListError, searchedStopsError } = i18n.departures;
  // Only a network error gets its own wording; other failures share the general text.
  const failure = isNetworkError(searchResult.error) ? stopsListError.networkError : stopsListError.genericError;
  const { data } = searchResult;
  // Stays undefined until there is data, which keeps "not known yet" apart from a real count of 0.
  const count = data && countOf(data);
  useAnnouncedResults(count, data);
  // An empty result is still an object, so it is replaced by null at a count of 0 to mark it as
  // nothing. Both messages carry the same testID, so a test has to tell them apart by their text.
  return (
    <QueryView
      query={withData(searchResult, count === 0 ? null : data)}
      failure={{ ...failure, testID: 'stops-list-error' }}
      nothing={{ ...searchedStopsError.noStopsFoundError, testID: 'stops-list-error' }}
    >
      {({ transportTypesWithLines, stops }) => (
        <View style={flexStyles.gap12}>
          <SearchedTransportTypesWithLinesList transportTypesWithLines={transportTypesWithLines} />
          <SearchedStopsList stops={stops} />
        </View>
      )}
    </QueryView>
  );
}

function countOf({ transportTypesWithLines, stops }: SearchResult): number {
  // Counts lines, not transport types: two trams, one bus and three stops make 6.
  return stops.length + Object.values(transportTypesWithLines).flat().length;
}

function SearchedTransportTypesWithLinesList({
  transportTypesWithLines,
}: Pick<SearchResult, 'transportTypesWithLines'>) {
  // Object.entries widens the keys to string, hence the cast. The cards follow the order of the
  // object's keys.
  return Object.entries(transportTypesWithLines).map(([transportType, lines]) => (
    <TransportTypeWithLinesCard key={transportType} transportType={transportType as TransportType} lines={lines} />
  ));
}

function SearchedStopsList({ stops }: Pick<SearchResult, 'stops'>) {
  // The stop code is the list key, so it must be unique within one result.
  return stops.map((stop) => <StopWithOperatorsCard key={stop.stopCode} {...stop} />);
}
