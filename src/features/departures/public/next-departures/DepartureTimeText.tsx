/*
 * Shows when a departure leaves: one time if it runs to plan, or else the planned time struck
 * through with the real one in red. The two are compared as formatted text and not as moments, so
 * only a difference that the traveller can read brings up the second time.
 */
import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';

interface Props {
  plannedTime: DateTime;
  actualTime?: DateTime;
  isCancelled: boolean;
}

export function DepartureTimeText({ plannedTime, actualTime, isCancelled }: Props) {
  const planned = formatTime(plannedTime);
  // Without a live time the planned one stands in, which makes both texts equal.
  const actual = formatTime(actualTime ?? plannedTime);
  // A departure planned for 12:05:00 and expected at 12:05:59 reads 12:05 twice, so it is shown
  // once.
  if (actual === planned) {
    return (
      <Text variant="label" style={isCancelled && [styles.red, styles.struck]} testID="departure-time">
        {planned}
      </Text>
    );
  }
  // With large text the row style is left out, and the times stand below each other, as a View
  // stacks its children by default.
  return (
    <View style={!hasLargeText() && [flexStyles.row, flexStyles.gap4]}>
      <Text variant="label" style={styles.struck} testID="expired-departure-time">
        {planned}
      </Text>
      <Text variant="labelBold" style={[styles.red, isCancelled && styles.struck]} testID="actual-departure-time">
        {actual}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  red: { color: Colors.warningRed },
  struck: { textDecorationLine: 'line-through' },
});
