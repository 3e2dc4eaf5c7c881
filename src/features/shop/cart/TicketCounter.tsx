/*
 * Draws the minus and plus buttons around a number of tickets. It holds no number of its own: a
 * press only calls onDecrement or onIncrement, and the new number comes back through count. The
 * number is an announcement with the status role, so that a screen reader can hear of a change
 * without moving to it.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { CounterButton } from '../CounterButton';

interface Props {
  /** Of the ticket, so that a screen reader tells the buttons apart. */
  name: string;
  /**
   * At 2 the left button shows a minus; at 1 it shows the trash can, because that press takes the
   * last ticket away; at 0 the trash can stays but is disabled, so count doesn't drop below zero
   * from here.
   */
  count: number;
  cartIsFull: boolean;
  onDecrement: () => void;
  onIncrement: () => void;
}

export function TicketCounter({ name, count, cartIsFull, onDecrement, onIncrement }: Props) {
  const { numberOfTickets, removeTicketLabel, addTicketLabel } = i18n.shop.shoppingCart.ticket.travelTicket;
  return (
    <View style={styles.counter}>
      <Text variant="caption">{numberOfTickets}</Text>
      <View style={styles.row}>
        <CounterButton
          icon={count > 1 ? Icons.minus : Icons.trashcan}
          accessibilityLabel={`${removeTicketLabel}, ${name}`}
          disabled={count === 0}
          onPress={onDecrement}
        />
        <Announcement role="status" variant="heading5" align="center" style={styles.count}>
          {String(count)}
        </Announcement>
        <CounterButton
          icon={Icons.plus}
          accessibilityLabel={`${addTicketLabel}, ${name}`}
          disabled={cartIsFull}
          onPress={onIncrement}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { alignItems: 'center', gap: styleConsts.spacing4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { minWidth: 36 },
});
