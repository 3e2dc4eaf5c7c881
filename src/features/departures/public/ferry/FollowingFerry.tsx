/*
 * Draws a later ferry as one pressable row: line label, names of both landings, countdown. The
 * names take the width that is left, and a screen reader hears them as one sentence in place of
 * two loose names.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import type { NextDepartureProps } from '../next-departures/NextDepartureProps';
import { Countdown } from './Countdown';
import { describeCrossing } from './describeCrossing';
import { TransportTypeLabel } from './TransportTypeLabel';

interface Props {
  departure: NextDepartureProps;
  stopName: string;
  onPress(): void;
}

export function FollowingFerry({ departure, stopName, onPress }: Props) {
  // The countdown below follows the planned time, so a delay doesn't show here: planned in 10
  // minutes and 2 late still reads 10:00.
  const { transportType, lineNumber, lineDestination, plannedDepartureTime } = departure;
  // The testID holds only the line number, so two rows of the same line share it.
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.clearBlue}
      style={styles.row}
      testID={`next-departure-${lineNumber}`}
    >
      <TransportTypeLabel transportType={transportType} lineNumber={lineNumber} />
      <View
        accessibilityLabel={describeCrossing(stopName, lineDestination)}
        style={[flexStyles.flex1, hasLargeText() && styles.wideNames]}
      >
        <Text variant="labelBold">{stopName}</Text>
        <Text variant="label">{lineDestination}</Text>
      </View>
      <Countdown until={plannedDepartureTime} isCancelled={departure.isCancelled} variant="paragraphBold" />
    </PressableWithOnPressedStyle>
  );
}

/**
 * The row may wrap, and flex-end keeps a wrapped countdown on the right. In large text the names'
 * minimum width of 150 is what forces that wrap; without it they would shrink to stay on one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: styleConsts.spacing12,
    padding: styleConsts.spacing4,
    borderRadius: styleConsts.borderRadius8,
  },
  // The countdown goes to the next line before a name breaks.
  wideNames: { minWidth: 150 },
});
