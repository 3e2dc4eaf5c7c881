/*
 * Shows the trip of one chosen departure on a map with a bottom sheet over it. The route params
 * feed the query, and QueryView hands the trip to DepartureRoute once there is one with calls.
 * DepartureRoute maps the calls to stops a single time and gives the same list to map and sheet,
 * so an index means the same stop in both. The live marker on the map reports through state here
 * whether it is live, and the sheet reads that.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { DepartureRouteOptions } from '@/app/navigation/lineOptions';
import type { SharedRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { toMillis } from '@/app/time/toMillis';
import type { TimeTableJourney } from '@/app/travel-information/trip';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { Screen } from '@/design-system/screens/Screen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { getLineTitle } from '../public/next-departures/getLineTitle';
import { useIsStopwiseEnabled } from '../public/stopwise/profile/stopwiseSettings';
import { LiveVehiclePositionMarker } from '../vehicle/LiveVehiclePositionMarker';
import { findSelectedIndex, isTripCancelled, mapToLineRouteStop } from './LineRouteStop';
import { LineRouteMap } from './map/LineRouteMap';
import { departureRouteError } from './routeErrors';
import { DepartureRouteBottomSheet } from './sheet/DepartureRouteBottomSheet';
import { useJourneyByNumberQuery } from './tripQueries';

/** The trip of one departure, with its vehicle. */
export function DepartureRouteScreen({ route }: { route: RouteProp<SharedRoutes, 'departureRouteScreen'> }) {
  const { options } = route.params;
  useHeaderTitle(getLineTitle(options));
  // The query wants a Date where the options carry the operating date in another form. Fetching
  // again every 30 seconds keeps times and cancellations current while the trip is shown.
  const query = useJourneyByNumberQuery(
    { ...options, datetime: new Date(options.operatingDate) },
    { refetchInterval: toMillis({ seconds: 30 }) },
  );
  // Undefined while nothing has loaded, but also when the answer holds no journeys; the check on
  // query.data below tells these two apart.
  const trip = query.data?.journeys[0];
  // Used both for a failed request and for an answer without a usable trip, so the traveller reads
  // the same message in either case.
  const notFound = departureRouteError(options);

  // Before any data arrives the value passed to withData stays undefined. After that a missing
  // trip, or one with zero calls, becomes null, which stands for "nothing found" instead of "not
  // yet known".
  return (
    <Screen>
      <QueryView
        query={withData(query, query.data && (trip?.calls.length ? trip : null))}
        failure={notFound}
        nothing={notFound}
        mustBeFresh
        style={lumoraStyles.cardWithMargin}
      >
        {(found) => <DepartureRoute options={options} trip={found} />}
      </QueryView>
    </Screen>
  );
}

function DepartureRoute({ options, trip }: { options: DepartureRouteOptions; trip: TimeTableJourney }) {
  const navigator = useAppNavigator();
  const isStopwiseEnabled = useIsStopwiseEnabled();
  // Starts as false and changes only through the vehicle marker, so a trip for which no marker is
  // drawn is never shown as live.
  const [isLive, setIsLive] = useState(false);
  const { dataOwnerCode, linePlanningNumber, operatingDate } = options;
  const { journeyNumber } = trip;
  const stops = trip.calls.map(mapToLineRouteStop);
  // An empty list makes the map leave out its line, while the stops are still drawn.
  const geography = trip.geography ?? [];

  // The marker needs a journey number for its request and is left out without one. The options are
  // spread into the sheet first, which is also how the selected stop's cluster code gets there;
  // the props after them take precedence.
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
