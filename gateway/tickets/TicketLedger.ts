import { randomUUID } from 'node:crypto';
import { DateTime } from 'luxon';
import type { OfficeContext } from '../office';
import { Payments } from '../orders/Payments';
import { Refusal } from '../Refusal';
import { findProduct } from './products';

interface Member {
  id: string;
  serviceId: string;
}

interface SoldTicket {
  id: string;
  productId: string;
  paymentId: string;
  /** One for each traveller. A single ticket's only member has the ticket's own id. */
  members: Member[];
  activatedAt?: string;
}

const daysToActivate = 30;
const firstServiceId = 40_210_001;

/** Every ticket that was ordered, from its payment to its activation. */
export class TicketLedger {
  private readonly kept: { tickets: SoldTicket[]; nextServiceId: number };
  private readonly payments: Payments;

  constructor(private readonly context: OfficeContext) {
    this.kept = context.memory.keep('tickets', { tickets: [] as SoldTicket[], nextServiceId: firstServiceId });
    this.payments = context.resolve(Payments);
  }

  get tickets(): readonly SoldTicket[] {
    return this.kept.tickets;
  }

  sell(productId: string, paymentId: string): SoldTicket {
    const id = randomUUID();
    const { members: groupSize } = findProduct(productId);
    const memberIds = groupSize ? Array.from({ length: groupSize }, () => randomUUID()) : [id];
    const members = memberIds.map((memberId) => ({ id: memberId, serviceId: String(this.kept.nextServiceId++) }));
    const ticket = { id, productId, paymentId, members };
    this.kept.tickets.push(ticket);
    return ticket;
  }

  infoOf(id: string) {
    const ticket = this.find(id);
    const paymentStatus = this.payments.statusOf(this.paymentOf(ticket));
    if (paymentStatus !== 'successful') return { paymentStatus };

    const { start, end } = this.validityOf(ticket);
    const dates = { validityStart: start.toISO(), validityEnd: end.toISO(), activatedAt: ticket.activatedAt ?? '' };
    const state = { ...dates, blocked: false };
    if (!findProduct(ticket.productId).members)
      return { paymentStatus, serviceId: ticket.members[0]!.serviceId, ...state };
    const Tickets = ticket.members.map(({ id: TicketId, serviceId }) => ({
      ProductId: '2001',
      TicketId,
      serviceId,
      ...state,
    }));
    return { paymentStatus, GroupTicket: ticket.id, Tickets };
  }

  /** The reason, where the ticket can't be activated. */
  activate(id: string): Refusal | undefined {
    const ticket = this.find(id);
    const now = this.context.clock.now();
    if (this.payments.statusOf(this.paymentOf(ticket)) !== 'successful') return new Refusal(8110, 'Ticket is not paid');
    if (ticket.activatedAt) return new Refusal(8111, 'Ticket is already activated');
    if (now >= this.validityOf(ticket).end) return new Refusal(8112, 'Ticket has expired');
    ticket.activatedAt = now.toISO()!;
    return undefined;
  }

  /** What an inspector's reader finds in the barcode of one traveller. */
  barcodeTextOf(memberId: string): string {
    const isMember = ({ id }: Member) => id === memberId;
    const ticket = this.kept.tickets.find(({ members }) => members.some(isMember)) ?? refuseUnknown(memberId);
    if (!ticket.activatedAt) throw new Refusal(8113, 'Ticket is not activated');
    const validUntil = this.validityOf(ticket).end.toUTC().toFormat("yyyyLLdd'T'HHmm'Z'");
    return ['VELUNO', ticket.productId, ticket.members.find(isMember)!.serviceId, validUntil].join('/');
  }

  private find(id: string): SoldTicket {
    return this.kept.tickets.find((ticket) => ticket.id === id) ?? refuseUnknown(id);
  }

  private paymentOf({ paymentId }: SoldTicket) {
    return this.payments.find(paymentId)!;
  }

  /** Until it is activated, a paid ticket's validity is the time in which it can be. */
  private validityOf(ticket: SoldTicket): { start: DateTime; end: DateTime } {
    const start = DateTime.fromISO(ticket.activatedAt ?? this.paymentOf(ticket).settledAt!, { setZone: true });
    const length = ticket.activatedAt ? { hours: findProduct(ticket.productId).hours } : { days: daysToActivate };
    return { start, end: start.plus(length) };
  }
}

function refuseUnknown(id: string): never {
  if (!id) throw new Refusal(8101, 'TicketId is mandatory');
  if (!/^[\da-f-]{36}$/.test(id)) throw new Refusal(8102, 'TicketId is invalid');
  throw new Refusal(8103, 'Ticket could not be found', 404);
}
