/*
 * Shows the favourite stops under their heading, from the stop codes in the store through the
 * stops query to the list, and hooks the query's refetch into the refresh.
 */
import { View } from 'react-native';
import { useRefresh } from '@/design-system/hooks/useRefresh';
import { i18n } from '@/localisation/v2/i18n';
import { useFavoriteStopCodes } from '../public/favorites/favoriteStopCodes';
import { StopsList } from '../public/stops/StopsList';
import { useFavoriteStopsQuery } from '../public/stops/stopQueries';
import { StopsSectionHeading } from './StopsSectionHeading';

export function FavoriteStopsSection() {
  const stopCodes = useFavoriteStopCodes();
  const stops = useFavoriteStopsQuery(stopCodes);
  useRefresh('favoriteStops', stops.refetch);

  // Stands after the hooks, which React needs in the same order on every draw.
  if (stopCodes.length === 0) return null;
  return (
    <View>
      <StopsSectionHeading sectionTitle={i18n.departures.favoriteStops.text} />
      <StopsList stopsResult={stops} testID="favorite-stops" />
    </View>
  );
}
