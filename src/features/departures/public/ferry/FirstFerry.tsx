/*
 * Draws the next ferry in large: line label, names of both landings, and below them the clock. The
 * whole card opens the trip, while the switch button lies over it as a sibling and changes the
 * line's direction in the ferry store. The countdown runs to getDepartureTime, which counts a
 * delay, unlike the rows for later ferries.
 */
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { getDepartureTime, type NextDepartureProps } from '../next-departures/NextDepartureProps';
import { Countdown } from './Countdown';
import { describeCrossing } from './describeCrossing';
import { ferryStore } from './ferryStore';
import { TransportTypeLabel } from './TransportTypeLabel';

interface Props {
  departure: NextDepartureProps;
  stopName: string;
  /**
   * Also decides what balances the label on the left: room for the button, or an unseen copy of
   * the label.
   */
  showSwitch: boolean;
  onPress(): void;
}

export function FirstFerry({ departure, stopName, showSwitch, onPress }: Props) {
  const { transportType, lineNumber, lineDestination } = departure;
  // As wide as the label opposite, which centres the names; in large text they need that room themselves.
  const roomForSwitch = { width: hasLargeText() ? 40 : 65 };
  // Shared by the visible label and its unseen copy, so both take the same width, whatever the
  // length of the line number.
  const line = { transportType, lineNumber };
  // The right side of the heading has three cases. With the switch it is an empty box of 65, or 40
  // in large text. Without it, an unseen label keeps the names centred. In large text without a
  // switch nothing is drawn there, and the names get the full width.
  return (
    <View>
      <PressableWithOnPressedStyle onPress={onPress} onPressedStyle={styles.pressed} testID="first-next-departure">
        <View style={styles.view} testID="first-next-departure-view">
          <View style={styles.heading}>
            <TransportTypeLabel {...line} style={styles.line} />
            <View accessibilityLabel={describeCrossing(stopName, lineDestination)} style={flexStyles.flex1}>
              <Text variant="paragraphBold" align="center" maxFontSizeMultiplier={1.3}>
                {stopName}
              </Text>
              <Text variant="label" align="center">{`${i18n.general.to} ${lineDestination}`}</Text>
            </View>
            {showSwitch ? (
              <View style={roomForSwitch} />
            ) : (
              !hasLargeText() && <TransportTypeLabel {...line} transparent />
            )}
          </View>
          <Card backgroundColor={Colors.heavenBlue} style={styles.clock}>
            <Countdown until={getDepartureTime(departure)} isCancelled={departure.isCancelled} variant="heading1" />
          </Card>
        </View>
      </PressableWithOnPressedStyle>
      {/* Laid over the departure: a screen reader can't reach a button inside another. */}
      {showSwitch && <SwitchDirectionButton />}
    </View>
  );
}

/**
 * Only changes the store. The card draws what its props hold, so the names turn round once the
 * owner passes departures for the new direction.
 */
function SwitchDirectionButton() {
  const { switchLineDirection } = useService(ferryStore).actions;
  const dispatch = useAppDispatch();
  return (
    <View style={styles.switch}>
      <IconButton
        icon={Icons.switch}
        variant="secondary"
        size="small"
        accessibilityLabel="Switch"
        onPress={() => dispatch(switchLineDirection())}
        testID="switch-button"
      />
    </View>
  );
}

/**
 * The switch is positioned absolutely against the outer View and takes no room in the heading row,
 * which is why the row reserves a box for it. Moving the button means adjusting that box too, or
 * it will cover the stop's name.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  view: { gap: styleConsts.spacing8, padding: styleConsts.spacing4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  line: { backgroundColor: Colors.white },
  switch: { position: 'absolute', top: styleConsts.spacing8, right: styleConsts.spacing4 },
  clock: { alignItems: 'center' },
});
