import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { DepartureRouteOptions } from '@/app/navigation/lineOptions';
import type { SharedRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { toMillis } from '@/app/time/toMillis';
import type { TimeTableJourney } from '@/app/travel-information/trip';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { getLineTitle } from '../public/next-departures/getLineTitle';
import { useIsStopwiseEnabled } from '../public/stopwise/profile/stopwiseSettings';
import { LiveVehiclePositionMarker } from '../vehicle/LiveVehiclePositionMarker';
import { findSelectedIndex, isTripCancelled, mapToLineRouteStop } from './LineRouteStop';
import { LineRouteMap } from './map/LineRouteMap';
import { DepartureRouteLumora } from './routeErrors';
import { DepartureRouteBottomSheet } from './sheet/DepartureRouteBottomSheet';
import { useJourneyByNumberQuery } from './tripQueries';

/** The trip of one departure, with its vehicle. */
export function DepartureRouteScreen({ route }: { route: RouteProp<SharedRoutes, 'departureRouteScreen'> }) {
  const { options } = route.params;
  useHeaderTitle(getLineTitle(options));
  const { data, isPending, isError } = useJourneyByNumberQuery(
    { ...options, datetime: new Date(options.operatingDate) },
    { refetchInterval: toMillis({ seconds: 30 }) },
  );
  const trip = isError ? undefined : data?.journeys[0];

  return (
    <Screen>
      {isPending ? (
        <Spinner style={spinnerStyles.screenSpinner} />
      ) : trip?.calls.length ? (
        <DepartureRoute options={options} trip={trip} />
      ) : (
        <DepartureRouteLumora line={options} />
      )}
    </Screen>
  );
}

function DepartureRoute({ options, trip }: { options: DepartureRouteOptions; trip: TimeTableJourney }) {
  const navigator = useAppNavigator();
  const isStopwiseEnabled = useIsStopwiseEnabled();
  const [isLive, setIsLive] = useState(false);
  const { dataOwnerCode, linePlanningNumber, operatingDate } = options;
  const { journeyNumber } = trip;
  const stops = trip.calls.map(mapToLineRouteStop);
  const geography = trip.geography ?? [];

  return (
    <>
      <LineRouteMap
        lineRouteStops={stops}
        polylineCoordinates={geography}
        selectedMarkerIndex={findSelectedIndex(stops, options.selectedStopClusterCode)}
        showStopwiseModalButton={isStopwiseEnabled}
      >
        {journeyNumber ? (
          <LiveVehiclePositionMarker
            request={{ dataOwnerCode, linePlanningNumber, journeyNumber, operatingDate }}
            route={geography}
            initialPosition={trip.vehicle?.coordinate}
            transportType={trip.modality.transportType}
            onChangeIsLive={setIsLive}
          />
        ) : null}
      </LineRouteMap>
      <DepartureRouteBottomSheet
        {...options}
        stops={stops}
        destinationName={trip.actualDestination ?? trip.plannedDestination}
        direction={trip.direction}
        isCancelled={isTripCancelled(trip)}
        isLive={isLive}
        onStopPress={(stopCode) => navigator.navigateToStopDetailsScreen(stopCode)}
      />
    </>
  );
}
