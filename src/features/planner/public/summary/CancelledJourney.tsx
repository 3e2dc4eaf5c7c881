/*
 * Draws the content of a journey's card when the journey is cancelled: both times struck through,
 * with a warning beside them, or below them when the text is large.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

/**
 * Shows the planned times only; real times in the journey are not looked at.
 */
export function CancelledJourney({ journey }: { journey: Journey }) {
  return (
    <View style={[styles.parts, hasLargeText() && styles.stacked]}>
      <View style={styles.times}>
        <View style={styles.time}>
          <Text variant="label" style={styles.struck}>
            {i18n.general.departure}
          </Text>
          <Text variant="heading4" style={styles.struck} testID="departure-time">
            {formatTime(journey.departureDatetime)}
          </Text>
        </View>
        <View style={styles.time}>
          <Text variant="label" style={styles.struck}>
            {i18n.general.arrival}
          </Text>
          <Text variant="paragraphBold" style={styles.struck} testID="arrival-time">
            {formatTime(journey.arrivalDatetime)}
          </Text>
        </View>
      </View>
      <View style={styles.notice}>
        <Icons.warningTriangle fill={Colors.bloodMoon} />
        <Text variant="labelBold" color={Colors.warningRed} style={styles.text}>
          {i18n.planner.journeyList.cancelled}
        </Text>
      </View>
    </View>
  );
}

/**
 * The two time rows stretch to the width of the wider one, and the space between label and time
 * takes up the rest, so the times end at the same edge. In the style list the stacked direction
 * comes after the row direction and therefore wins. The warning text may shrink, so that a long
 * translation wraps beside its icon.
 */
const styles = StyleSheet.create({
  parts: { flexDirection: 'row', gap: styleConsts.spacing16 },
  stacked: { flexDirection: 'column' },
  times: { alignSelf: 'flex-start' },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: styleConsts.spacing8 },
  struck: { color: Colors.sealGrey, textDecorationLine: 'line-through' },
  notice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  text: { flexShrink: 1 },
});
