/*
 * Draws a reservation or a purchase as a card of labelled facts, with an indented block for each
 * ticket in it. Both cards collect their facts in a plain object, whose keys become the labels,
 * and leave the drawing to one shared component. The outcome of the predicates is printed next to
 * the raw status, so that the two can be compared.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import {
  isExpiredReservation,
  isPendingReservation,
  isReservedReservation,
  isSuccessfulReservation,
  type Reservation,
} from '@/features/shop/public/attractions/reservation';
import type { AnyPurchase } from '../public/records/purchase';
import {
  isActivatedPurchase,
  isActivatedTicket,
  isExpiredPurchase,
  isSuccessfulPurchase,
  isUnactivatedPurchase,
} from '../public/records/purchasePredicates';
import type { ActivatedTicket, UnactivatedTicket } from '../public/records/ticket';
import { barcodeNumbersOf } from './debugData';

/**
 * A line is a kind of ticket with an amount, so its barcodes are joined into one fact, which
 * starts on a new line of its own.
 */
export function ReservationCard({ reservation }: { reservation: Reservation }) {
  const { id, product, status, validUntil, tickets } = reservation;
  const facts = {
    Product: product.id,
    'Payment status': status.toLowerCase(),
    'Is successful': isSuccessfulReservation(reservation),
    'Is pending': isPendingReservation(reservation),
    'Is reserved': isReservedReservation(reservation),
    'Is expired': isExpiredReservation(reservation),
    'Valid Until': validUntil,
  };
  // Lines appear for a successful reservation only, and those with nothing ordered are dropped:
  // amounts of 2, 0 and 1 give two blocks.
  const lines = isSuccessfulReservation(reservation) ? tickets.filter(({ amount }) => amount > 0) : [];
  return (
    <DebugCard>
      <Facts id={id} facts={facts} />
      {lines.map((line) => (
        <View key={line.id} style={styles.inner}>
          <Facts
            id={line.id}
            facts={{ Amount: line.amount, Name: line.name, Price: line.price, Barcodes: `\n${barcodeNumbersOf(line)}` }}
          />
        </View>
      ))}
    </DebugCard>
  );
}

/**
 * The tickets are read after the success check, which also narrows the type to a purchase that has
 * them. Any other purchase shows its own facts alone.
 */
export function PurchaseCard({ purchase }: { purchase: AnyPurchase }) {
  // The product can be absent here, unlike that of a reservation, and a dash then takes its place.
  const facts = {
    Product: purchase.product?.id ?? '-',
    'Payment status': purchase.paymentStatus,
    'Is successful': isSuccessfulPurchase(purchase),
    'Is unactivated': isUnactivatedPurchase(purchase),
    'Is activated': isActivatedPurchase(purchase),
    'Is expired': isExpiredPurchase(purchase),
  };
  return (
    <DebugCard>
      <Facts id={purchase.id} facts={facts} />
      {isSuccessfulPurchase(purchase) &&
        purchase.tickets.map((ticket) => (
          <View key={ticket.id} style={styles.inner}>
            <Facts id={ticket.id} facts={factsOfTicket(ticket)} />
          </View>
        ))}
    </DebugCard>
  );
}

/**
 * An activated ticket has a period of validity, and one that isn't has a purchase date and a last
 * moment to activate it. The predicate picks the pair that the ticket's type really has.
 */
function factsOfTicket(ticket: ActivatedTicket | UnactivatedTicket) {
  const dates = isActivatedTicket(ticket)
    ? { 'Valid from': ticket.validFrom.toISO(), 'Expires on': ticket.expiresOn.toISO() }
    : { 'Purchase date': ticket.purchaseDate.toISO(), 'Activate before': ticket.activateBefore.toISO() };
  return { 'Service id': ticket.serviceId, 'Is activated': isActivatedTicket(ticket), ...dates };
}

export function DebugCard({ children }: { children: ReactNode }) {
  return <Card padding={styleConsts.spacing16}>{children}</Card>;
}

/**
 * Facts appear in the order in which the caller wrote them. Booleans become yes or no; other
 * values go through a template string, so an undefined one prints as that word. Labels double as
 * React keys and are unique because they are object keys.
 */
function Facts({ id, facts }: { id: string | number; facts: Record<string, unknown> }) {
  return (
    <>
      <Text variant="paragraphBold">{`Id: ${id}`}</Text>
      {Object.entries(facts).map(([label, value]) =>
        typeof value === 'boolean' ? (
          <Text key={label} variant="caption">{`${label}: ${value ? 'yes' : 'no'}`}</Text>
        ) : (
          <Text key={label} variant="label">{`${label}: ${value}`}</Text>
        ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  inner: { padding: styleConsts.spacing16 },
});
