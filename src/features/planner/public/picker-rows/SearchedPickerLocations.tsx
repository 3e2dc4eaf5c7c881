import { useEffect } from 'react';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Spinner } from '@/design-system/spinner/Spinner';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { announce } from '@/platform/announcing/announce';
import { useFindLocationQuery } from '../places/placeQueries';
import { isNetworkError } from '../planning/travelErrors';
import { type PickerListProps, PickerLocationsList } from './PickerLocationsList';

interface Props extends PickerListProps {
  searchText: string;
}

export function SearchedPickerLocations({ searchText, ...list }: Props) {
  const { data: locations, isPending, isSuccess, error } = useFindLocationQuery(searchText);
  useEffect(() => {
    if (locations?.length) announce(formatString(i18n.planner.found.places, { count: String(locations.length) }));
  }, [locations]);

  if (isPending) return <Spinner />;
  if (isSuccess && locations.length > 0) return <PickerLocationsList {...list} locations={locations} />;
  const { networkError, noLocationsFound } = i18n.planner.modals.locationPicker.searchLocationsError;
  const texts = isNetworkError(error) ? networkError : noLocationsFound;
  return (
    <LumoraCard
      type="oeps"
      message={texts.message}
      secondaryMessage={texts.secondaryMessage}
      testID="no-locations-lumora"
    />
  );
}
