/*
 * Draws the open journey in a scrolling sheet, from the route and the summary down to the legs and
 * the fares. The journey comes from the selected-journey hook, and the ends of the search from the
 * planner. Parts that need a destination or fares are left out when those are absent, and without
 * a journey an error card takes the place of the whole sheet.
 */
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { SheetFrame } from '@/design-system/bottom-sheet/SheetFrame';
import { SheetScrollView } from '@/design-system/bottom-sheet/SheetScrollView';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { JourneyDetailsRouteHeader } from '@/features/planner/public/summary/JourneyDetailsRouteHeader';
import { shownDuration } from '@/features/planner/public/summary/journeyTimes';
import { SmallWaitCta } from '@/features/wait/public/SmallWaitCta';
import { i18n } from '@/localisation/v2/i18n';
import { JourneyDetailsFares } from '../fares/JourneyDetailsFares';
import { OVPayCTA } from '../fares/OVPayCTA';
import { JourneyDetailsLegs } from '../leg-rows/JourneyDetailsLegs';
import { getJourneyArrivalName, getJourneyDepartureName } from '../legs/journeyEndNames';
import { JourneyCTA } from '../offers/JourneyCTA';
import { useSelectedJourney } from '../selectedJourney';
import { JourneyDetailsSummaryHeader } from './JourneyDetailsSummaryHeader';

export function JourneyDetailsBottomSheet() {
  // Reads the copy in the query cache and sends no request of its own; useSelectedJourneyRefresh
  // does the asking.
  const journey = useSelectedJourney();
  const { locationFrom, locationTo } = usePlanner();
  if (!journey) {
    const { message, secondaryMessage } = i18n.planner.journey.detailsError;
    return (
      <LumoraCard
        type="oeps"
        message={message}
        secondaryMessage={secondaryMessage}
        style={lumoraStyles.cardWithMargin}
        testID="journey-details-error"
      />
    );
  }
  // The sticky index counts direct children: 0 is the View around the route, 1 the summary header,
  // which stays pinned. That is why the parts above the header share one View; another child
  // before it would move the pin to the wrong part. The header's optional props take undefined but
  // not null, hence each "?? undefined".
  return (
    <SheetFrame>
      <SheetScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.content}>
        <View>
          <SmallWaitCta />
          <View style={styles.route}>
            <JourneyDetailsRouteHeader
              departureName={getJourneyDepartureName(journey.legs, locationFrom?.displayName)}
              arrivalName={getJourneyArrivalName(journey.legs, locationTo?.displayName)}
            />
          </View>
        </View>
        <JourneyDetailsSummaryHeader
          journeyDateTime={DateTime.fromISO(journey.departureDatetime)}
          priceInCents={journey.fareInfo?.fullPriceEuroCents ?? undefined}
          durationInMinutes={shownDuration(journey).minutes ?? undefined}
          numberOfChanges={journey.numberOfChanges ?? undefined}
          isWheelchairAccessible={journey.wheelchairAccessibility === 'Accessible'}
        />
        {locationTo && <JourneyCTA selectedJourney={journey} locationTo={locationTo} />}
        <JourneyDetailsLegs />
        {journey.fareInfo && <JourneyDetailsFares fareInfo={journey.fareInfo} />}
        <OVPayCTA />
      </SheetScrollView>
    </SheetFrame>
  );
}

/**
 * With flexGrow the white ground fills the sheet even when the content is shorter.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: Colors.white },
  route: { paddingHorizontal: styleConsts.spacing12, paddingVertical: styleConsts.spacing8 },
});
