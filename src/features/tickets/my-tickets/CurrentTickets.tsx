/*
 * Sorts what the traveller holds or has ordered into titled sections: active reservations,
 * activated and unactivated purchases, orders under way, and failures. The two lists of paid
 * purchases come from the parent, and the others are read from the store here. Sections without
 * content vanish by themselves, and once the stored state is back and all lists are empty, a hint
 * to buy a ticket replaces them.
 */
import type { RootState } from '@/app/store/RootState';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { multiTicketingSelectors } from '@/features/shop/public/attractions/multiTicketingSelectors';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import { orderSelectors } from '@/features/shop/public/orders/orderStore';
import { i18n } from '@/localisation/v2/i18n';
import type { ActivatedPurchase, PaidPurchase, UnactivatedPurchase, WithProduct } from '../public/records/purchase';
import { isFailedPurchase, isPendingPurchase } from '../public/records/purchasePredicates';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { FailedReservation } from '../reservations/FailedReservation';
import { ReservationSummarizedTicket } from '../reservations/ReservationSummarizedTicket';
import { ReservationTickets } from '../reservations/ReservationTickets';
import { NoTickets } from './NoTickets';
import { OrderToPay } from './OrderToPay';
import { ActivatedTicket, NotActivatedTicket } from './purchaseCards';
import { FailedPurchaseView, OrderedPurchaseView } from './purchaseRows';
import { Section } from './Section';

/**
 * The parent also gives these same two lists to the carousel, so they are passed down instead of
 * being selected a second time. Paid purchases and active reservations can be opened; the rows for
 * orders and failures get no such callback.
 */
interface Props {
  activated: WithProduct<ActivatedPurchase>[];
  unactivated: WithProduct<UnactivatedPurchase>[];
  openPurchase: (purchase: PaidPurchase) => void;
  openReservation: (reservation: Reservation) => void;
}

/** Everything but the history. */
export function CurrentTickets({ activated, unactivated, openPurchase, openReservation }: Props) {
  // Holds pending and failed purchases together, and is split over two sections below. The split
  // filters before it maps, because Section counts its children and React counts a null child too:
  // mapping the unwanted ones to null would leave a title above nothing.
  const ordered = useTimedSelector(barcodeSelectors.orderedPurchases);
  const activeReservations = useTimedSelector(multiTicketingSelectors.getActiveReservations);
  const pendingReservations = useTimedSelector(multiTicketingSelectors.getPendingReservations);
  const failedReservations = useTimedSelector(multiTicketingSelectors.getFailedReservations);
  const unpaidOrders = useTimedSelector(orderSelectors.unpaidOrders);
  // Until this is true, empty lists may just mean that the saved state hasn't been read yet.
  const isRestored = useAppSelector(selectIsRestored);
  const titles = i18n.shop.myTickets;

  // The history isn't among them, so a traveller with nothing but old tickets gets the hint as
  // well, above that history. A new kind of list that is shown below belongs here too, or the hint
  // would hide it when the rest is empty.
  const lists = [
    activated,
    unactivated,
    ordered,
    activeReservations,
    pendingReservations,
    failedReservations,
    unpaidOrders,
  ];
  // Without the first check the hint would flash by at startup, before the saved tickets are
  // loaded. The hooks have to stay above this return, since React needs the same ones in each
  // render.
  if (isRestored && lists.every(({ length }) => length === 0)) return <NoTickets />;
  return (
    <>
      <Section title={titles.activeReservations} holds="cards">
        {activeReservations.map((reservation, position) => (
          <ReservationTickets
            key={reservation.id}
            reservation={reservation}
            onPress={() => openReservation(reservation)}
            testID={`reservation_active_${position}`}
          />
        ))}
      </Section>
      <Section title={titles.activeTickets} holds="cards">
        {activated.map((purchase) => (
          <ActivatedTicket key={purchase.id} purchase={purchase} onPress={() => openPurchase(purchase)} />
        ))}
      </Section>
      <Section title={titles.inactiveTickets} holds="cards">
        {unactivated.map((purchase) => (
          <NotActivatedTicket key={purchase.id} purchase={purchase} onPress={() => openPurchase(purchase)} />
        ))}
      </Section>
      <Section title={titles.orderedTickets} holds="rows">
        {unpaidOrders.map((order) => (
          <OrderToPay key={order.id} order={order} />
        ))}
        {ordered.filter(isPendingPurchase).map((purchase) => (
          <OrderedPurchaseView key={purchase.id} purchase={purchase} />
        ))}
        {pendingReservations.map((reservation) => (
          <ReservationSummarizedTicket key={reservation.id} reservation={reservation} />
        ))}
      </Section>
      <Section title={titles.failedTickets} holds="rows">
        {ordered.filter(isFailedPurchase).map((purchase) => (
          <FailedPurchaseView key={purchase.id} purchase={purchase} />
        ))}
        {failedReservations.map((reservation) => (
          <FailedReservation key={reservation.id} reservation={reservation} />
        ))}
      </Section>
    </>
  );
}

/**
 * The two slices are restored separately, and tickets may come from either, so both must be done
 * before their emptiness means anything.
 */
function selectIsRestored({ barcodes, multiTicketing }: RootState): boolean {
  return barcodes._persist.rehydrated && multiTicketing._persist.rehydrated;
}
