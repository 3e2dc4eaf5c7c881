/*
 * Draws one journey as a pressable row, in one of two forms. A cancelled journey shows its planned
 * times struck through beside a red label; any other shows real times in red where they exist,
 * followed by the duration, the number of changes and, where they apply, accessibility and
 * crowding. The row as a whole carries one spoken label made from the journey.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { hasRide } from '@/features/planner/public/summary/hasRide';
import { JourneySummaryDetail } from '@/features/planner/public/summary/JourneySummaryDetail';
import { durationMinutes, shownDuration } from '@/features/planner/public/summary/journeyTimes';
import { OccupancyIcon } from '@/features/planner/public/summary/OccupancyIcon';
import { sayJourney } from '@/features/planner/public/summary/sayJourney';
import { i18n } from '@/localisation/v2/i18n';

/** A journey on one line. */
export function JourneyDetail({ journey, onPress }: { journey: Journey; onPress: () => void }) {
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.heavenBlue}
      accessibilityLabel={sayJourney(journey)}
      style={styles.row}
      testID="journey-button"
    >
      {journey.isCancelledJourney ? <Cancelled journey={journey} /> : <Running journey={journey} />}
    </PressableWithOnPressedStyle>
  );
}

/**
 * Reads the planned times only, so a real time on a cancelled journey is ignored. Both times are
 * in a single Text, which makes the line run through the dash as well.
 */
function Cancelled({ journey }: { journey: Journey }) {
  return (
    <>
      <Text variant="paragraphBold" style={styles.struck}>
        {`${formatTime(journey.departureDatetime)} - ${formatTime(journey.arrivalDatetime)}`}
      </Text>
      <Text variant="paragraphBold" color={Colors.warningRed}>
        {i18n.planner.widgets.route.cancelled}
      </Text>
    </>
  );
}

/**
 * Times and duration get their colours separately. A journey planned from 08:00 to 08:28 with a
 * real arrival of 08:32 keeps 08:00 in the default colour, while 08:32 and the duration 0:32 turn
 * red.
 */
function Running({ journey }: { journey: Journey }) {
  const duration = shownDuration(journey);
  // The wheelchair icon needs every leg to be 'Accessible', so one leg with another value hides
  // it; an empty list of legs passes the check. A missing number of changes is shown as 0x.
  return (
    <>
      <View style={[flexStyles.row, flexStyles.gap4]}>
        <Time planned={journey.departureDatetime} real={journey.departureRealDatetime} />
        <Text variant="paragraphBold">-</Text>
        <Time planned={journey.arrivalDatetime} real={journey.arrivalRealDateTime} />
      </View>
      <View style={styles.facts}>
        {journey.legs.every((leg) => leg.isWheelchairAccessible === 'Accessible') && (
          <JourneySummaryDetail size="small" iconScale={1} icon={Icons.wheelchairPerson} />
        )}
        <JourneySummaryDetail
          size="small"
          iconScale={1}
          icon={Icons.clock}
          text={durationMinutes(duration.minutes)}
          color={duration.isChanged ? Colors.warningRed : Colors.squidInk}
        />
        <JourneySummaryDetail
          size="small"
          iconScale={1}
          icon={Icons.transfer}
          text={`${journey.numberOfChanges ?? 0}x`}
        />
        {hasRide(journey) && <OccupancyIcon occupancy={journey.crowdingIndicator} style={iconSizeStyles.extraLarge} />}
      </View>
    </>
  );
}

/**
 * The presence of a real time alone decides the colour; it isn't compared with the planned one.
 * Null, undefined and an empty string all fall back to the planned time in the default colour.
 */
function Time({ planned, real }: { planned: string; real?: string | null }) {
  return (
    <Text variant="paragraphBold" color={real ? Colors.warningRed : undefined} align="center" style={styles.time}>
      {formatTime(real || planned)}
    </Text>
  );
}

/**
 * The minimum width of a time helps to line up the times of successive rows. The facts take the
 * remaining width and wrap when they don't fit; the row has a minimum height instead of a fixed
 * one, so it can grow with them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    minHeight: 48,
    paddingHorizontal: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.clearBlue,
  },
  struck: { textDecorationLine: 'line-through' },
  time: { minWidth: 44 },
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: styleConsts.spacing16,
  },
});
