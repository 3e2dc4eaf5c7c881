/*
 * Draws the top row of a route: the transport icon, the line's title, the destination, a
 * cancellation notice, live state with occupancy, and a swap button. The parts after the title
 * depend on their props, so the row shrinks to icon and title when the optional ones are left out
 * and the trip isn't cancelled. It keeps no state; a press on the swap button goes straight to the
 * caller's callback.
 */
import { StyleSheet, View } from 'react-native';
import type { Occupancy } from '@/app/travel-information/journey';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { OccupancyIcon } from '@/features/planner/public/summary/OccupancyIcon';
import { i18n } from '@/localisation/v2/i18n';
import { getLineTitle, type TitledLine } from '../../public/next-departures/getLineTitle';

/**
 * The fields inherited from TitledLine supply the title and the transport icon; those declared
 * here decide which further parts appear.
 */
export interface LineRouteHeaderProps extends TitledLine {
  /**
   * An empty string counts as absent, so no blank line of text is drawn for it.
   */
  destinationName?: string;
  /**
   * Strikes the destination through and adds the notice beneath it, which still appears when there
   * is no destination.
   */
  isCancelled: boolean;
  /** Absent where no vehicle is followed. */
  isLive?: boolean;
  occupancy?: Occupancy;
  /**
   * Leaving it out removes the button, rather than showing one that does nothing.
   */
  onSwapDirection?(): void;
}

/**
 * The named props are taken out first, so that `line` holds just the fields of TitledLine when it
 * goes to getLineTitle.
 */
export function LineRouteHeader({
  destinationName,
  isCancelled,
  isLive,
  occupancy,
  onSwapDirection,
  ...line
}: LineRouteHeaderProps) {
  // isLive is compared with undefined because false has a meaning of its own: with isLive false
  // and no occupancy, the right-hand column still appears and shows the "not live" text. A plain
  // truth test would drop it.
  return (
    <View style={styles.header}>
      <TransportTypeIcon transportType={line.transportType} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="heading3" numberOfLines={2}>
          {getLineTitle(line)}
        </Text>
        {destinationName ? (
          <Text
            variant="paragraphBold"
            maxFontSizeMultiplier={1.3}
            numberOfLines={2}
            style={isCancelled && styles.cancelled}
            testID="destination"
          >
            {destinationName}
          </Text>
        ) : null}
        {isCancelled && (
          <Text variant="labelBold" color={Colors.warningRed} testID="cancelled-journey-text">
            {i18n.departures.departureRoute.cancelledJourney}
          </Text>
        )}
      </View>
      {(isLive !== undefined || occupancy) && (
        <View style={flexStyles.alignEnd}>
          {isLive !== undefined && <LiveIndicator isLive={isLive} />}
          {occupancy && <OccupancyIcon occupancy={occupancy} style={iconSizeStyles.extraLarge} />}
        </View>
      )}
      {onSwapDirection && (
        <IconButton
          icon={Icons.switch}
          variant="secondary"
          size="small"
          accessibilityLabel={i18n.departures.swapDirectionsButton.accessibilityLabel}
          onPress={onSwapDirection}
          testID="swap-button"
        />
      )}
    </View>
  );
}

function LiveIndicator({ isLive }: { isLive: boolean }) {
  // Text, text colour and signal icon all follow the same flag, so change them together.
  const { live, notLive } = i18n.departures.departureRoute.vehiclePosition;
  // The capital matters: JSX takes a lowercase tag for a built-in element instead of this
  // variable.
  const Signal = isLive ? Icons.liveSquidInk : Icons.liveDolphinGrey;
  return (
    <View style={styles.live}>
      <Text variant="labelBold" maxFontSizeMultiplier={1.1} color={isLive ? Colors.squidInk : Colors.dolphinGrey}>
        {isLive ? live : notLive}
      </Text>
      <Signal style={styles.signal} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.spacing8,
  },
  cancelled: { color: Colors.warningRed, textDecorationLine: 'line-through' },
  live: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing4 },
  signal: { width: 12, height: 12 },
});
