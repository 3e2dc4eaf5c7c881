import type { UseQueryResult } from '@tanstack/react-query';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { i18n } from '@/localisation/v2/i18n';
import { isNetworkError } from '../planning/travelErrors';
import { type PickerListProps, PickerLocationsList } from './PickerLocationsList';

interface Props extends PickerListProps {
  results: UseQueryResult<JourneyAdviceLocation[]>;
}

export function SearchedPickerLocations({ results: { data: locations, isSuccess, error }, ...list }: Props) {
  useAnnouncedResults(locations?.length);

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
