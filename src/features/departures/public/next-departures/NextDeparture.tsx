/*
 * Draws one departure as a row to press: minutes to go and clock times, an icon, the line with its
 * destination, and the platform. All of it follows from the row's data and the current time that
 * the parent passes in, so the minutes move on only when the parent draws again. The same data
 * also makes one spoken label for the whole row, in which a cancellation is told in words.
 */
import type { DateTime } from 'luxon';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { formatToDeparturesMinutes } from '@/app/formatting/minutes';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { DepartureTimeText } from './DepartureTimeText';
import { getLineTitle } from './getLineTitle';
import { getDepartureTime, type NextDepartureProps, toDepartureRouteOptions } from './NextDepartureProps';

interface Props extends NextDepartureProps {
  /**
   * The parent owns the clock, so that all rows of a list count from the same moment.
   */
  currentDateTime: DateTime;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * What remains in `row` is the departure itself, which the helpers below take as a whole.
 */
export function NextDeparture({ currentDateTime, onPress, style, ...row }: Props) {
  const { lineDestination, sideCode, isCancelled } = row;
  // Counts to the real time if there is one, and otherwise to the planned time. At 12:00 a tram
  // planned for 12:05 but expected at 12:07 gives 7 minutes.
  const minutes = formatToDeparturesMinutes(getDepartureTime(row), currentDateTime);
  // Is false for a trip that still runs, and React Native skips a false style.
  const cancelled = isCancelled && styles.cancelled;
  // Built once here and placed at one of two spots below. A missing or empty side code gives no
  // platform at all.
  const platform = sideCode ? (
    <Text variant="label" style={cancelled}>
      {`${i18n.general.platformAbbreviated} `}
      <Text variant="labelBold" style={cancelled}>
        {sideCode}
      </Text>
    </Text>
  ) : null;
  // The destination then needs the room of the icon and the platform.
  const isCramped = hasLargeText();
  // A narrow device moves the platform below the destination but keeps the icon; large text does
  // the first and also drops the icon.
  const isPlatformBelow = isCramped || deviceDimensions().isNarrowDevice;
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.clearBlue}
      accessibilityLabel={describe(row, minutes)}
      style={[styles.row, style]}
      testID="next-departure"
    >
      <View style={styles.times}>
        <Text variant="paragraphBold" lineHeight={styleConsts.lineHeight20} style={cancelled} testID="minutes-to-go">
          {minutes}
        </Text>
        <DepartureTimeText
          plannedTime={row.plannedDepartureTime}
          actualTime={row.actualDepartureTime}
          isCancelled={isCancelled}
        />
      </View>
      {!isCramped && (
        <TransportTypeIcon transportType={row.transportType} fill={Colors.squidInk} style={iconSizeStyles.large} />
      )}
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" lineHeight={styleConsts.lineHeight20}>
          {getLineTitle(toDepartureRouteOptions(row))}
        </Text>
        <Text variant="label" numberOfLines={3} style={cancelled}>
          {lineDestination}
        </Text>
        {isPlatformBelow && platform}
      </View>
      {!isPlatformBelow && platform}
    </PressableWithOnPressedStyle>
  );
}

/** A screen reader sees neither red nor what is struck through. */
function describe(row: NextDepartureProps, minutes: string): string {
  // Tells one time only, the real one if it is known. For a cancelled trip the minutes make way
  // for the message, as in 'Rail Sprinter, Korfhof, 12:05, This trip has been canceled, Platform
  // 2'.
  const parts = [
    getLineTitle(toDepartureRouteOptions(row)),
    row.lineDestination,
    formatTime(getDepartureTime(row)),
    row.isCancelled ? i18n.departures.departureRoute.cancelledJourney : minutes,
    row.sideCode && `${i18n.stopwise.platform.Unknown} ${row.sideCode}`,
  ];
  // Leaves out a missing platform or an empty destination, so that no loose commas are read.
  return parts.filter(Boolean).join(', ');
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
  },
  // Room for two times side by side, so that the lines of all rows stand under each other.
  times: { minWidth: 82 },
  cancelled: { color: Colors.warningRed, textDecorationLine: 'line-through' },
});
