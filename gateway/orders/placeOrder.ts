import type { OfficeContext } from '../office';
import { Refusal } from '../Refusal';
import { type Booking, paymentLinesOf, ReservationBook } from '../reseller/ReservationBook';
import { ActionCodes } from '../tickets/ActionCodes';
import { findProduct } from '../tickets/products';
import { TicketLedger } from '../tickets/TicketLedger';
import { type Payment, type PaymentLine, Payments } from './Payments';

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

type LineList = 'amyyonOrderLines' | 'globalResellerOrderLines';

/** Turns a whole order down, and names the line that is the cause. */
export class LineRefusal extends Refusal {
  constructor(
    { code, message, status }: Refusal,
    readonly refusedLine: { list: LineList; position: number },
  ) {
    super(code, message, status);
  }
}

const resellerProductId = 'PD01';

/** An order that comes again under its id, because its answer got lost, is the same order. */
export function placeOrder(order: OrderRequest, orderId: string | undefined, context: OfficeContext) {
  const earlier = context.resolve(Payments).all.find((payment) => orderId && payment.orderId === orderId);
  const payment = earlier ?? sell(order, orderId, context);
  return { payment, tickets: ticketsOf(payment, context) };
}

/** All or nothing: every line is checked before anything is sold. */
function sell(order: OrderRequest, orderId: string | undefined, { resolve }: OfficeContext): Payment {
  const [book, actionCodes, ledger] = [resolve(ReservationBook), resolve(ActionCodes), resolve(TicketLedger)];
  const bookings = checkLines(order, 'globalResellerOrderLines', ({ reservationId }) => findHeld(reservationId, book));
  const ticketLines = checkLines(order, 'amyyonOrderLines', (line) => paymentLineOf(line, actionCodes));
  const lines = [...bookings.flatMap(paymentLinesOf), ...ticketLines];
  if (lines.length === 0) throw new Refusal(4009, 'The order is empty');

  const codes = order.amyyonOrderLines.flatMap(({ actionCode }) => actionCode ?? []);
  const returnTo = { successful: order.callBackUrl_Succes, failed: order.callBackUrl_Failed };
  const payment = resolve(Payments).open(lines, returnTo, { orderId, actionCodes: codes });
  for (const code of codes) actionCodes.release(code);
  for (const booking of bookings) booking.paymentId = payment.id;
  for (const { productId, quantity } of order.amyyonOrderLines) {
    for (let sold = 0; sold < quantity; sold++) ledger.sell(productId, payment.id);
  }
  return payment;
}

function ticketsOf({ id }: Payment, { resolve }: OfficeContext) {
  const isPaidByIt = ({ paymentId }: { paymentId?: string }) => paymentId === id;
  const sold = resolve(TicketLedger).tickets.filter(isPaidByIt);
  const booked = resolve(ReservationBook).bookings.filter(isPaidByIt);
  return [
    ...sold.map((ticket) => ({ ticketId: ticket.id, productId: ticket.productId })),
    ...booked.map((booking) => ({ ticketId: booking.id, productId: resellerProductId })),
  ];
}

function checkLines<List extends LineList, Checked>(
  order: OrderRequest,
  list: List,
  check: (line: OrderRequest[List][number]) => Checked,
): Checked[] {
  return order[list].map((line, position) => {
    try {
      return check(line);
    } catch (error) {
      throw error instanceof Refusal ? new LineRefusal(error, { list, position }) : error;
    }
  });
}

function findHeld(reservationId: string, book: ReservationBook): Booking {
  const booking = book.find(reservationId);
  if (book.statusOf(booking) !== 'RESERVED') throw new Refusal(4008, 'A reservation is no longer held', 409);
  return booking;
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
