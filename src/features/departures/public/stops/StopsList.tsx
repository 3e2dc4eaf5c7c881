import type { UseQueryResult } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import type { StopControllerProps } from './StopControllerProps';
import { StopWithNextDeparturesCardController } from './StopWithNextDeparturesCard';

interface Props {
  stopsResult: UseQueryResult<StopControllerProps[]>;
  limit?: number;
  card?: ComponentType<StopControllerProps>;
  testID?: string;
}

/** Stops, each with its next three departures unless another card is given. */
export function StopsList({
  stopsResult,
  limit,
  card: StopCard = StopWithNextDeparturesCardController,
  testID,
}: Props) {
  const { stopsListError, stopsListMessage } = i18n.departures;
  if (stopsResult.isPending) return <Spinner />;
  if (stopsResult.isError) {
    const texts = isNetworkError(stopsResult.error) ? stopsListError.networkError : stopsListError.genericError;
    return <LumoraCard type="oeps" {...texts} testID="stops-list-error" />;
  }
  if (stopsResult.data.length === 0) {
    return <LumoraCard type="oeps" message={stopsListMessage.noNearbyStops.message} testID="stops-list-message" />;
  }
  return (
    <View style={flexStyles.gap12} testID={testID}>
      {stopsResult.data.slice(0, limit).map((stop) => (
        <StopCard key={stop.stopCode} {...stop} />
      ))}
    </View>
  );
}
