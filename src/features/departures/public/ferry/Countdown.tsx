/*
 * Shows the time left as tabular digits that keep their width while they change. Sighted users get
 * "03:07", a screen reader gets the full sentence. A cancelled trip keeps counting in red with a
 * line through it, and its spoken text says that it is cancelled.
 */
import type { DateTime } from 'luxon';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { useCountdown } from '@/design-system/hooks/useCountdown';
import { Text, type TextProps } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props extends Pick<TextProps, 'variant'> {
  until: DateTime;
  isCancelled: boolean;
}

/**
 * Well below a second, so that the digits turn soon after the real second has passed.
 */
const refreshMillis = 100;

/** "03:07". Ferries are listed an hour ahead at most, so it has no hours. */
export function Countdown({ until, isCancelled, variant }: Props) {
  const { minutes, seconds } = useCountdown(until, refreshMillis);
  const units = i18n.time.countdown;
  // Spoken without leading zeros: "Departs in 3 Minutes 7 Seconds".
  const timeLeft = [i18n.planner.widgets.ferry.departsIn, minutes, units.minutes, seconds, units.seconds].join(' ');
  return (
    <Text
      variant={variant}
      accessibilityLabel={isCancelled ? i18n.departures.departureRoute.cancelledJourney : timeLeft}
      style={[styles.digits, isCancelled && styles.cancelled]}
      testID="ferry-countdown"
    >
      {`${twoDigits(minutes)}:${twoDigits(seconds)}`}
    </Text>
  );
}

function twoDigits(amount: number): string {
  // 7 becomes "07"; a longer number is not cut.
  return String(amount).padStart(2, '0');
}

const styles = StyleSheet.create({
  digits: { fontVariant: ['tabular-nums'] },
  cancelled: { color: Colors.warningRed, textDecorationLine: 'line-through' },
});
