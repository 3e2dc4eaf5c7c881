import type { OfficeContext } from '../office';
import { Refusal } from '../Refusal';
import { paymentLinesOf, ReservationBook } from '../reseller/ReservationBook';
import { ActionCodes } from '../tickets/ActionCodes';
import { findProduct } from '../tickets/products';
import { TicketLedger } from '../tickets/TicketLedger';
import { type PaymentLine, Payments } from './Payments';

interface TicketLine {
  productId: string;
  quantity: number;
  actionCode?: string;
}

export interface OrderRequest {
  callBackUrl_Succes: string;
  callBackUrl_Failed: string;
  amyyonOrderLines: TicketLine[];
  globalResellerOrderLines: { reservationId: string }[];
}

const resellerProductId = 'PD01';

/** All or nothing: every line is checked before anything is sold. */
export function placeOrder(order: OrderRequest, { resolve }: OfficeContext) {
  const [book, actionCodes] = [resolve(ReservationBook), resolve(ActionCodes)];
  const bookings = order.globalResellerOrderLines.map(({ reservationId }) => book.find(reservationId));
  if (bookings.some((booking) => book.statusOf(booking) !== 'RESERVED')) {
    throw new Refusal(4008, 'A reservation is no longer held', 409);
  }
  const ticketLines = order.amyyonOrderLines.map((line) => paymentLineOf(line, actionCodes));
  const lines = [...bookings.flatMap(paymentLinesOf), ...ticketLines];
  if (lines.length === 0) throw new Refusal(4009, 'The order is empty');

  const payment = resolve(Payments).open(lines, {
    successful: order.callBackUrl_Succes,
    failed: order.callBackUrl_Failed,
  });
  for (const booking of bookings) booking.paymentId = payment.id;
  for (const { actionCode } of order.amyyonOrderLines) if (actionCode) actionCodes.use(actionCode);
  const sold = order.amyyonOrderLines.flatMap(({ productId, quantity }) =>
    Array.from({ length: quantity }, () => resolve(TicketLedger).sell(productId, payment.id)),
  );

  const tickets = [
    ...sold.map(({ id, productId }) => ({ ticketId: id, productId })),
    ...bookings.map(({ id }) => ({ ticketId: id, productId: resellerProductId })),
  ];
  return { payment, tickets };
}

function paymentLineOf({ productId, quantity, actionCode }: TicketLine, actionCodes: ActionCodes): PaymentLine {
  const { description, cents } = findProduct(productId);
  const offer = actionCode === undefined ? undefined : actionCodes.offerOf(actionCode);
  if (offer && (offer.productId !== productId || quantity !== 1)) throw new Refusal(1088, 'Actioncode is not valid');
  return {
    description: { nl: `${quantity} × ${description.nl}`, en: `${quantity} × ${description.en}` },
    cents: Math.max(0, cents - (offer?.discountCents ?? 0)) * quantity,
  };
}
