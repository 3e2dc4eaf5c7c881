/*
 * Shows a modal with a row for each time slot that can still be added. It holds no state: the
 * caller decides whether it is visible, passes the current choices and stores the slot that comes
 * back through `onSave`. Once the caller has stored it, the new choices no longer leave that slot
 * among the rows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Modal } from '@/design-system/modals/Modal';
import { Pressable } from '@/design-system/pressable/Pressable';
import { boxShadow } from '@/design-system/style/boxShadow';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { PingelState } from '../public/route-alerts/pingelStore';
import { TimeslotLabel } from './TimeslotLabel';

interface Props {
  visible: boolean;
  timeslots: readonly string[];
  options: PingelState;
  /**
   * Called by the cross and by a press beside the card.
   */
  onClose(): void;
  /**
   * Gets the slot exactly as it stands in `timeslots`. The modal doesn't call `onClose` after it,
   * so closing after a choice is up to the caller.
   */
  onSave(timeslot: string): void;
}

/** Offers the time slots that aren't chosen yet. */
export function AddPingelModal({ visible, timeslots, options, onClose, onSave }: Props) {
  // With `0700-0900` and `1600-1830` available and the first one chosen, only `1600-1830` is
  // offered. The order of `timeslots` is kept, and once all are chosen the list is empty.
  const offered = timeslots.filter((timeslot) => !options.timeslots.includes(timeslot));

  return (
    <Modal
      isVisible={visible}
      accessibilityLabel={i18n.screens.pingel.addTimeSlotHeader}
      backdropColor={Colors.white}
      onBackdropPress={onClose}
      contentContainerStyle={styles.card}
    >
      <View style={styles.header}>
        <Text variant="heading5" accessibilityRole="header" style={flexStyles.flex1}>
          {i18n.screens.pingel.addTimeSlotHeader}
        </Text>
        <IconButton
          icon={Icons.cross}
          variant="secondaryInverse"
          size="small"
          accessibilityLabel={i18n.generic.closeBtn}
          onPress={onClose}
          testID="cancelBtn"
        />
      </View>
      <ScrollView>
        {offered.map((timeslot) => (
          <Pressable
            key={timeslot}
            // While the modal fades, another row slides under the finger.
            disabled={!visible}
            onPress={() => onSave(timeslot)}
            style={({ pressed }) => [menuStyles.button, styles.row, pressed && styles.pressed]}
            testID={`timeslot_${timeslot}`}
          >
            <TimeslotLabel timeslot={timeslot} />
          </Pressable>
        ))}
      </ScrollView>
    </Modal>
  );
}

/**
 * The row style follows the menu button's style in the list and so overrides it, which swaps the
 * line below a row for one above it. The first row is thereby set off from the header. The pressed
 * colour comes last, to win over both.
 */
const styles = StyleSheet.create({
  card: {
    ...boxShadow(16),
    paddingBottom: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, padding: styleConsts.spacing16 },
  row: {
    paddingRight: styleConsts.spacing16,
    borderBottomWidth: 0,
    borderTopWidth: 1,
    borderTopColor: Colors.clearBlue,
  },
  pressed: { backgroundColor: Colors.heavenBlue },
});
