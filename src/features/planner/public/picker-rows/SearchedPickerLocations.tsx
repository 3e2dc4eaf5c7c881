import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v2/i18n';
import { useFindLocationQuery } from '../places/placeQueries';
import { isNetworkError } from '../planning/travelErrors';
import { type PickerListProps, PickerLocationsList } from './PickerLocationsList';

interface Props extends PickerListProps {
  searchText: string;
}

export function SearchedPickerLocations({ searchText, ...list }: Props) {
  const { data: locations, isPending, isSuccess, error } = useFindLocationQuery(searchText);
  useAnnouncedResults(locations?.length);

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
