/*
 * Writes the time at a stop as one text or two. Both times become the text that the traveller
 * reads before they are compared, so a difference too small to show draws no second time.
 * Strike-through marks a time that no longer holds.
 */
import type { DateTime } from 'luxon';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { getDelay } from '@/app/formatting/minutes';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text, type TextProps } from '@/design-system/typography/Text';
import { fontScale } from '@/platform/text-size/fontScale';

interface Props {
  plannedTime?: DateTime;
  actualTime?: DateTime;
  orientation?: 'horizontal' | 'vertical';
  size?: 'normal' | 'large';
  /**
   * Goes before the red of a delay or a cancellation, and also colours the planned time that is
   * struck.
   */
  colorOverride?: ColorValue;
  isCancelled?: boolean;
}

/**
 * The width at normal text size. At a font scale of 1.3 the column is at least 65 wide, and at 0.8
 * still 50.
 */
const columnWidth = 50;

/** The planned time at a stop and, when that won't be kept, the time that is expected. */
export function RouteTimeText({ orientation = 'horizontal', ...times }: Props) {
  return (
    // The column grows with the text, alike in every row, so that the route line beside it stays straight.
    <View style={[styles.times, styles[orientation], { minWidth: columnWidth * Math.max(1, fontScale()) }]}>
      <Times {...times} />
    </View>
  );
}

function Times({ plannedTime, actualTime, size, colorOverride, isCancelled }: Props) {
  const variant = size === 'large' ? 'paragraphBold' : 'labelBold';
  // A delay needs a planned time to be added to, so an expected time alone also reads "?".
  if (!plannedTime) return <Time text="?" variant={variant} testID="unknown-departure-time" />;

  const planned = formatRouteTime(plannedTime);
  // Without an actualTime this equals the planned text, and the single time is drawn.
  const expected = formatRouteTime(plannedTime, actualTime);
  if (expected === planned) {
    const color = colorOverride ?? (isCancelled ? Colors.warningRed : undefined);
    return <Time text={planned} variant={variant} color={color} isStruck={isCancelled} testID="departure-time" />;
  }
  // Early is red as well as late: planned 10:05 and expected 10:03 give a struck 10:05 and a red
  // 10:03.
  const color = colorOverride ?? Colors.warningRed;
  return (
    <>
      <Time text={planned} variant="label" color={colorOverride} isStruck testID="expired-departure-time" />
      <Time text={expected} variant={variant} color={color} isStruck={isCancelled} testID="actual-departure-time" />
    </>
  );
}

/** The planned time, moved by the delay in whole minutes. */
export function formatRouteTime(plannedTime: DateTime, actualTime = plannedTime): string {
  // Planned 10:00 and expected 10:00:30 make a delay of 1 and read 10:01, though a clock would
  // still show 10:00.
  return formatTime(plannedTime.plus({ minutes: getDelay(actualTime, plannedTime) }));
}

function Time({ text, isStruck, ...rest }: TextProps & { text: string; isStruck?: boolean }) {
  return (
    <Text {...rest} lineHeight={styleConsts.lineHeight16} style={isStruck && styles.struck}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  times: { paddingVertical: styleConsts.spacing8 },
  horizontal: { flexDirection: 'row', gap: styleConsts.spacing8 },
  vertical: { alignItems: 'flex-end', justifyContent: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
