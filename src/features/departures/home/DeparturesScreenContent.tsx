/*
 * Switches between two states by the typed text: blank text shows the favourite stops above the
 * nearby ones, and other text starts a search. The text is trimmed once at the top, so the blank
 * check and the search query work on the same value.
 */
import { StyleSheet, View } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { isLongEnoughToSearch } from '@/features/planner/public/places/placeQueries';
import { i18n } from '@/localisation/v2/i18n';
import { SearchedDeparturesResult } from '../search/SearchedDeparturesResult';
import { useSearchedTransportTypesWithLinesAndStopsQuery } from '../search/searchResult';
import { FavoriteStopsSection } from './FavoriteStopsSection';
import { NearbyStopsList } from './NearbyStopsList';
import { StopsSectionHeading } from './StopsSectionHeading';

export function DeparturesScreenContent({ rawSearchText }: { rawSearchText: string }) {
  const queryText = rawSearchText.trim();
  return queryText === '' ? <UnsearchedStops /> : <Search queryText={queryText} />;
}

/** A text that is too short for a stop's name may still be a line's number. */
function Search({ queryText }: { queryText: string }) {
  const searchResult = useSearchedTransportTypesWithLinesAndStopsQuery(queryText);
  // While there is no data yet this is false, so a text that counts as too short draws nothing
  // until a line has been found for it. A longer text passes the check below at once, and the
  // result view then also gets the query while it has no data.
  const hasLineHit = Object.keys(searchResult.data?.transportTypesWithLines ?? {}).length > 0;
  if (!isLongEnoughToSearch(queryText) && !hasLineHit) return null;
  return <SearchedDeparturesResult searchResult={searchResult} />;
}

function UnsearchedStops() {
  return (
    <View style={styles.sections} testID="unsearched-stops">
      <FavoriteStopsSection />
      <View>
        <StopsSectionHeading sectionTitle={i18n.departures.nearbyStops.text} />
        <NearbyStopsList />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: styleConsts.spacing24 },
});
