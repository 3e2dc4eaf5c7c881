import type { UseQueryResult } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { QueryView } from '@/design-system/query-view/QueryView';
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
  const { data, isError, refetch } = stopsResult;
  const failure = isNetworkError(stopsResult.error) ? stopsListError.networkError : stopsListError.genericError;
  return (
    <QueryView
      // For someone on the move, "no stops" holds as well until the next answer: a spinner at every step would flicker.
      query={{ data, isError, refetch }}
      failure={{ ...failure, testID: 'stops-list-error' }}
      nothing={{ message: stopsListMessage.noNearbyStops.message, testID: 'stops-list-message' }}
      isSmall
      mustBeFresh
    >
      {(stops) => (
        <View style={flexStyles.gap12} testID={testID}>
          {stops.slice(0, limit).map((stop) => (
            <StopCard key={stop.stopCode} {...stop} />
          ))}
        </View>
      )}
    </QueryView>
  );
}
