import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { hasLargeText } from './hasLargeText';
import { JourneyLegsStrip } from './JourneyLegsStrip';
import { JourneySummaryDetail } from './JourneySummaryDetail';
import { JourneyTime } from './JourneyTime';
import { durationMinutes, shownDuration } from './journeyTimes';
import { OccupancyIcon } from './OccupancyIcon';

export function RunningJourney({ journey }: { journey: Journey }) {
  const duration = shownDuration(journey);
  const isStacked = hasLargeText();
  return (
    <View style={styles.card}>
      {journey.isChangedJourney && (
        <Text variant="caption" color={Colors.warningRed}>
          {i18n.planner.journeyList.alternative}
        </Text>
      )}
      <View style={[styles.top, isStacked && styles.stacked]}>
        <JourneyTime end="departure" planned={journey.departureDatetime} real={journey.departureRealDatetime} />
        <View style={[styles.right, isStacked && styles.stackedRight]}>
          <JourneyTime end="arrival" planned={journey.arrivalDatetime} real={journey.arrivalRealDateTime} />
          <View style={[styles.attributes, isStacked && styles.stackedAttributes]}>
            <JourneySummaryDetail
              size="small"
              icon={Icons.clock}
              text={durationMinutes(duration.minutes)}
              color={duration.isChanged ? Colors.warningRed : Colors.squidInk}
            />
            <JourneySummaryDetail size="small" icon={Icons.transfer} text={`${journey.numberOfChanges ?? 0}x`} />
            <JourneySummaryDetail
              size="small"
              icon={Icons.coins}
              iconScale={1}
              text={toEuro(journey.fareInfo?.fullPriceEuroCents)}
            />
            {journey.wheelchairAccessibility === 'Accessible' && (
              <JourneySummaryDetail size="small" icon={Icons.wheelchairPerson} iconScale={1} />
            )}
            <OccupancyIcon occupancy={journey.crowdingIndicator} style={iconSizeStyles.extraLarge} />
          </View>
        </View>
      </View>
      <JourneyLegsStrip legs={journey.legs} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing8 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: styleConsts.spacing12 },
  right: { flexShrink: 1, alignItems: 'flex-end' },
  attributes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: styleConsts.spacing12,
  },
  stacked: { flexDirection: 'column', gap: styleConsts.spacing4 },
  stackedRight: { alignItems: 'flex-start' },
  stackedAttributes: { justifyContent: 'flex-start' },
});
