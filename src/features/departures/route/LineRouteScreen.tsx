/*
 * Shows the next trip of a line on a map and in a bottom sheet, and lets the traveller swap its
 * direction. The direction is state of the screen and part of the query, so a swap asks for
 * another trip. The swap is offered in the sheet as well as in the card for a direction without
 * trips, so an empty direction is no dead end. Unlike the screen of a departure, this one has no
 * selected stop and no vehicle marker.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { formatToLineTransportString } from '@/app/formatting/lineNames';
import type { LineRouteOptions } from '@/app/navigation/lineOptions';
import type { SharedRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { Direction } from '@/app/travel-information/line';
import type { TimeTableJourney } from '@/app/travel-information/trip';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { Screen } from '@/design-system/screens/Screen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { getOtherDirection } from '../public/getOtherDirection';
import { useIsStopwiseEnabled } from '../public/stopwise/profile/stopwiseSettings';
import { isTripCancelled, mapToLineRouteStop } from './LineRouteStop';
import { LineRouteMap } from './map/LineRouteMap';
import { NoTripThisWay } from './NoTripThisWay';
import { lineRouteError } from './routeErrors';
import { DepartureRouteBottomSheet } from './sheet/DepartureRouteBottomSheet';
import { useLineNextJourneyQuery } from './tripQueries';

/** The next trip of a line, in one direction at a time. */
export function LineRouteScreen({ route }: { route: RouteProp<SharedRoutes, 'lineRouteScreen'> }) {
  const { options } = route.params;
  const { dataOwnerCode, linePlanningNumber } = options;
  useHeaderTitle(formatToLineTransportString(options.lineName, options.transportType));
  // The line options are not consulted for a direction, so the screen opens on outbound whichever
  // way the traveller came from.
  const [direction, setDirection] = useState<Direction>('Outbound');
  const query = useLineNextJourneyQuery({ dataOwnerCode, linePlanningNumber }, direction);
  // React calls getOtherDirection with the latest direction, so two quick presses swap twice and
  // end where they began, even before a new render.
  const swapDirection = () => setDirection(getOtherDirection);

  // An answer without journeys becomes null and leads to the card that offers the other direction.
  // Data that has not arrived stays undefined, so that card does not appear too early.
  return (
    <Screen>
      <QueryView
        query={withData(query, query.data && (query.data.journeys[0] ?? null))}
        failure={lineRouteError(options)}
        nothing={<NoTripThisWay line={options} onSwapDirection={swapDirection} />}
        mustBeFresh
        style={lumoraStyles.cardWithMargin}
      >
        {(trip) => <LineRoute options={options} trip={trip} onSwapDirection={swapDirection} />}
      </QueryView>
    </Screen>
  );
}

interface LineRouteProps {
  options: LineRouteOptions;
  trip: TimeTableJourney;
  onSwapDirection(): void;
}

/**
 * Clearing the quay code after the mapping overrides the one that came from the call. The sheet
 * therefore collects no quay codes for this trip, and its rows have none to look up a score with.
 */
function LineRoute({ options, trip, onSwapDirection }: LineRouteProps) {
  const navigator = useAppNavigator();
  const isStopwiseEnabled = useIsStopwiseEnabled();
  // Only the trip of a departure shows the scores of its quays.
  const stops = trip.calls.map((call) => ({ ...mapToLineRouteStop(call), quayCode: undefined }));

  // The map keeps the route out of the lower half of the window. As no destination is taken from
  // the trip, the name of the last stop serves; with no stops, at(-1) gives undefined and the
  // header gets no destination. No selected cluster code is set here, and the swap handler is what
  // sets this sheet apart from that of a departure.
  return (
    <>
      <LineRouteMap
        lineRouteStops={stops}
        polylineCoordinates={trip.geography ?? []}
        bottomSheetHeightFraction={0.5}
        showStopwiseModalButton={isStopwiseEnabled}
      />
      <DepartureRouteBottomSheet
        {...options}
        stops={stops}
        destinationName={stops.at(-1)?.name}
        direction={trip.direction}
        isCancelled={isTripCancelled(trip)}
        onSwapDirection={onSwapDirection}
        onStopPress={(stopCode) => navigator.navigateToStopDetailsScreen(stopCode)}
      />
    </>
  );
}
