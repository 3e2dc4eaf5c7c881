/*
 * Draws a reservation for an attraction as one cart line, with the visit's date, the tickets and
 * their sums, and the time before which it must be paid. All of this is read from
 * `item.reservation`. The trashcan removes the reservation as a whole; its tickets cannot be
 * changed one by one here.
 */
import { DateTime } from 'luxon';
import { Image, StyleSheet, View } from 'react-native';
import { formatTime, toLocalString } from '@/app/formatting/dateTexts';
import { euroAmountToCents, toEuro } from '@/app/formatting/money';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { CounterButton } from '../CounterButton';
import { type Availability, isPeriod, isTimeSlot, parseVisitTime } from '../public/attractions/availability';
import { centsOfLines, type ReservationTicketLine } from '../public/attractions/reservation';
import type { MultiTicketItem } from '../public/cart/cartItem';
import { CartCard } from './CartCard';
import { useRemoveReservation } from './useRemoveReservation';

export function ShoppingCartItemMultiTicket({ item }: { item: MultiTicketItem }) {
  // The flag disables the trashcan while a removal runs, so a second press cannot start another.
  const { isRemoving, remove } = useRemoveReservation(item);
  const { product, availability, tickets, payBefore } = item.reservation;
  const texts = i18n.shop.shoppingCart.ticket.attractionTicket;

  // On a shorter device the picture is `false`, and `CartCard` then leaves out the column. Ticket
  // kinds with an amount of zero are just hidden; the subtotal is still taken over the full
  // `tickets`.
  return (
    <CartCard
      picture={!deviceDimensions().isShorterDevice && <Image source={{ uri: product.logo }} style={styles.logo} />}
    >
      <View style={styles.row}>
        <View style={flexStyles.flex1}>
          <Text variant="heading5">{product.name}</Text>
          <Text variant="label">{dateLineOf(availability)}</Text>
        </View>
        <CounterButton
          icon={Icons.trashcan}
          accessibilityLabel={texts.removeButton.accessibilityLabel}
          disabled={isRemoving}
          onPress={remove}
        />
      </View>
      {tickets
        .filter(({ amount }) => amount > 0)
        .map((line) => (
          <TicketLine key={line.id} line={line} />
        ))}
      <View style={[styles.row, styles.sum]}>
        <Text variant="labelBold" style={flexStyles.flex1}>
          {texts.subTotal}
        </Text>
        <Text variant="labelBold">{toEuro(centsOfLines(tickets), true)}</Text>
      </View>
      <Text variant="labelBold" color={Colors.superDarkOrange}>
        {`${texts.payBefore} ${formatTime(payBefore)}`}
      </Text>
    </CartCard>
  );
}

/**
 * The caption shows the price of one ticket, converted to cents because `toEuro` is given cents
 * throughout. The sum at the right passes this single line to `centsOfLines`, the same function
 * that makes the subtotal, so both follow one calculation.
 */
function TicketLine({ line }: { line: ReservationTicketLine }) {
  return (
    <View style={styles.row}>
      <Text variant="labelBold">{`${line.amount}×`}</Text>
      <View style={flexStyles.flex1}>
        <Text variant="label">{line.name}</Text>
        <Text variant="caption">{toEuro(euroAmountToCents(line.price), true)}</Text>
      </View>
      <Text variant="label">{toEuro(centsOfLines([line]), true)}</Text>
    </View>
  );
}

/**
 * A time slot gives date and time, a period gives the until text and a date, and anything else a
 * date alone. Spreading the two luxon formats joins day, month and year with hours and minutes on
 * a 24-hour clock.
 */
function dateLineOf(availability: Availability): string {
  const format = isTimeSlot(availability) ? { ...DateTime.DATE_MED, ...DateTime.TIME_24_SIMPLE } : DateTime.DATE_MED;
  const date = toLocalString(parseVisitTime(availability.dateTime), format);
  return isPeriod(availability) ? `${i18n.shop.shoppingCart.ticket.attractionTicket.untilDate} ${date}` : date;
}

/**
 * A logo of 50 in the card's centred column of 60 leaves 5 at either side.
 */
const styles = StyleSheet.create({
  logo: { width: 50, height: 50, borderRadius: styleConsts.borderRadius8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: styleConsts.spacing8 },
  sum: { paddingTop: styleConsts.spacing8, borderTopWidth: 1, borderTopColor: Colors.heavenBlue },
});
