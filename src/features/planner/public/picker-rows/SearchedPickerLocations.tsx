/*
 * Shows the outcome of a search for places: the rows, a text when nothing was found, or a failure.
 * `QueryView` works from the query, and the results also go to `useAnnouncedResults`.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { QueryView } from '@/design-system/query-view/QueryView';
import { i18n } from '@/localisation/v2/i18n';
import { isNetworkError } from '../planning/travelErrors';
import { type PickerListProps, PickerLocationsList } from './PickerLocationsList';

interface Props extends PickerListProps {
  results: UseQueryResult<JourneyAdviceLocation[]>;
}

export function SearchedPickerLocations({ results, ...list }: Props) {
  // Both values are undefined until there is data. The count alone would be the same for two
  // searches that find equally many places.
  useAnnouncedResults(results.data?.length, results.data);
  // Only a network error gets its own text below; for other errors no text is passed to
  // `QueryView`.
  const { networkError, noLocationsFound } = i18n.planner.modals.locationPicker.searchLocationsError;
  return (
    <QueryView
      query={results}
      failure={isNetworkError(results.error) ? networkError : undefined}
      nothing={noLocationsFound}
      waiting={null}
    >
      {(locations) => <PickerLocationsList {...list} locations={locations} />}
    </QueryView>
  );
}
