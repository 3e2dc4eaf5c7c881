/*
 * Draws the content of a journey's card when the journey is not cancelled: the departure and
 * arrival, the details that help to compare journeys, and a strip of its legs. The size of the
 * text decides between two sets of styles, while the elements and their order stay the same. Real
 * times are handed on beside the planned ones, and the time component decides which is struck
 * through.
 */
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { notEmpty } from '@/app/lists/lists';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { hasRide } from './hasRide';
import { JourneyLegsStrip } from './JourneyLegsStrip';
import { JourneySummaryDetail } from './JourneySummaryDetail';
import { JourneyTime } from './JourneyTime';
import { durationMinutes, shownDuration } from './journeyTimes';
import { OccupancyIcon } from './OccupancyIcon';

export function RunningJourney({ journey }: { journey: Journey }) {
  // Gives the minutes together with whether they changed, which turns the clock and its text red.
  const duration = shownDuration(journey);
  // In cents, and missing when the journey has no fare information; the price is then left out.
  const price = journey.fareInfo?.fullPriceEuroCents;
  // Both style sheets need the same keys, because the elements below read them without knowing
  // which one was chosen.
  const layout = hasLargeText() ? stacked : sideBySide;
  return (
    <View style={styles.card}>
      {journey.isChangedJourney && (
        <Text variant="caption" color={Colors.warningRed}>
          {i18n.planner.journeyList.alternative}
        </Text>
      )}
      <View style={layout.times}>
        <JourneyTime end="departure" planned={journey.departureDatetime} real={journey.departureRealDatetime} />
        <View style={layout.arrival}>
          <JourneyTime end="arrival" planned={journey.arrivalDatetime} real={journey.arrivalRealDateTime} />
          <View style={[styles.attributes, layout.attributes]}>
            <JourneySummaryDetail
              size="small"
              icon={Icons.clock}
              text={durationMinutes(duration.minutes)}
              color={duration.isChanged ? Colors.warningRed : Colors.squidInk}
            />
            <JourneySummaryDetail size="small" icon={Icons.transfer} text={`${journey.numberOfChanges ?? 0}x`} />
            {notEmpty(price) && (
              <JourneySummaryDetail size="small" icon={Icons.coins} iconScale={1} text={toEuro(price)} />
            )}
            {journey.wheelchairAccessibility === 'Accessible' && (
              <JourneySummaryDetail size="small" icon={Icons.wheelchairPerson} iconScale={1} />
            )}
            {hasRide(journey) && (
              <OccupancyIcon occupancy={journey.crowdingIndicator} style={iconSizeStyles.extraLarge} />
            )}
          </View>
        </View>
      </View>
      <JourneyLegsStrip legs={journey.legs} />
    </View>
  );
}

/**
 * Only a column gap, so details that wrap to a second line get no extra space between the lines.
 */
const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing8 },
  attributes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: styleConsts.spacing8 },
});

/**
 * The arrival takes the width that the departure leaves and may shrink, which makes the details
 * wrap instead of running off the card.
 */
const sideBySide = StyleSheet.create({
  times: { flexDirection: 'row', gap: styleConsts.spacing8 },
  arrival: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end' },
  attributes: { justifyContent: 'flex-end' },
});

/**
 * The empty entry keeps the keys equal to those of the other sheet; details then start at the left
 * by default.
 */
const stacked = StyleSheet.create({
  times: { gap: styleConsts.spacing4 },
  arrival: { alignItems: 'flex-start' },
  attributes: {},
});
