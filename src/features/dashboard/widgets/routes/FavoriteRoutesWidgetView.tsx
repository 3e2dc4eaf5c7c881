/*
 * Shows a saved route as a card: a header with both ends and an invert button, and below it a
 * spinner, an error text or the coming journeys. The two places and the travel options from the
 * settings feed the journeys hook, whose result drives both header and list. A press on the header
 * or on a journey first copies the route into the shared planner and then navigates, so the
 * planner is filled before the next screen opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { useAppSelector } from '@/app/store/useAppSelector';
import type { Journey } from '@/app/travel-information/journey';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { getTravelErrorMessageType } from '@/features/planner/public/planning/travelErrors';
import type { MyRoute } from '@/features/planner/public/routes/MyRoute';
import { JourneyDetailsRouteHeader } from '@/features/planner/public/summary/JourneyDetailsRouteHeader';
import { i18n } from '@/localisation/v2/i18n';
import { JourneyDetail } from './JourneyDetail';
import { useComingJourneys } from './useComingJourneys';

/** One saved route with the journeys that leave now. */
export function FavoriteRoutesWidgetView({ route }: { route: MyRoute }) {
  const navigator = useAppNavigator();
  const planner = usePlanner();
  // Local to this card: a swap reverses what is shown and planned here but doesn't change the
  // saved route, and it is gone after an unmount.
  const [isSwapped, setIsSwapped] = useState(false);
  const journeyOptions = toTravelOptions(useAppSelector((state) => state.settings));
  // Both ends depend on the same flag, so a saved route from A to B becomes B to A for the query,
  // the header and the planner alike.
  const locationFrom = new PlanJourneyLocation(isSwapped ? route.to : route.from);
  const locationTo = new PlanJourneyLocation(isSwapped ? route.from : route.to);
  const { journeys, isLoading, isFetching, error, planAgain } = useComingJourneys({
    locationFrom,
    locationTo,
    journeyOptions,
  });

  // Uses the places as shown, so a swapped card fills in the swapped route.
  function fillInRoute() {
    planner.setLocationFrom(locationFrom);
    planner.setLocationTo(locationTo);
  }

  // Sets the time and the options besides the places, so that values left in the planner by an
  // earlier search don't carry over.
  function openPlanner() {
    fillInRoute();
    planner.setTimeOptions({ dateTime: JourneyDateTime.Now, direction: 'Departure' });
    planner.setJourneyOptions(journeyOptions);
    navigator.navigateToPlanner();
  }

  // Unlike openPlanner, this leaves the planner's time and options as they are and hands over the
  // chosen journey itself.
  function openJourney(journey: Journey) {
    fillInRoute();
    planner.setSelectedJourney(journey);
    navigator.navigateToJourneyDetails();
  }

  return (
    <Card style={flexStyles.gap8}>
      <JourneyDetailsRouteHeader
        departureName={locationFrom.displayName || i18n.planner.journey.departureLocation}
        arrivalName={locationTo.displayName || i18n.planner.journey.arrivalLocation}
        invertButtonProps={{
          // The hook never reports isLoading together with an error, so a retry that still carries
          // the old error is recognised by isFetching. A refetch without an error, while journeys
          // are on screen, sets neither flag and goes unnoticed.
          onInvertPress: () => setIsSwapped(!isSwapped),
          onRetryPress: planAgain,
          isLoading: isLoading || (isFetching && Boolean(error)),
          isError: Boolean(error),
        }}
        onPress={isLoading ? undefined : openPlanner}
      />
      <FavoriteRoutes journeys={journeys} isLoading={isLoading} error={error} onPress={openJourney} />
    </Card>
  );
}

interface FavoriteRoutesProps {
  journeys: Journey[];
  isLoading: boolean;
  error: unknown;
  onPress: (journey: Journey) => void;
}

/**
 * The order of the checks matters: an error takes precedence over journeys that may still be there
 * from an earlier fetch. A finished search without journeys or error gives an empty view.
 */
function FavoriteRoutes({ journeys, isLoading, error, onPress }: FavoriteRoutesProps) {
  if (isLoading) {
    return (
      <View style={styles.placeholder} testID="loading-view">
        <Spinner />
      </View>
    );
  }
  if (error) {
    // The error is first reduced to a message type, which is the key of its translated text.
    const message = i18n.planner.journeyList.errors[getTravelErrorMessageType(error)];
    return (
      <Announcement variant="label" align="center" style={styles.failure}>
        {message}
      </Announcement>
    );
  }
  return (
    <View style={flexStyles.gap8}>
      {journeys.map((journey) => (
        <JourneyDetail key={journey.journeyId} journey={journey} onPress={() => onPress(journey)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The way to try again is in the header.
  failure: { padding: styleConsts.spacing12 },
  // As high as three journeys, so that nothing moves when they come.
  placeholder: {
    minHeight: 160,
    justifyContent: 'center',
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.clearBlue,
  },
});
