/*
 * Checks the ticket JSON of the back office and maps it to one of three shapes: unpaid, single or
 * group. The payment status is read first, and the ticket's own fields only once it is successful,
 * so an unpaid answer needs no dates. The guards tell the shapes apart by that status and by the
 * presence of `groupTicket`, and so depend on the mapping setting these fields exactly.
 */
import { DateTime } from 'luxon';
import type { PaymentStatus } from '../records/purchase';

/**
 * The fields are optional because nothing has been checked yet; the mapping below decides which
 * ones a ticket can't do without.
 */
interface TicketDto {
  serviceId?: string;
  validityStart?: string;
  validityEnd?: string;
  blocked?: boolean;
  activatedAt?: string | null;
}

interface TicketInfoDto extends TicketDto {
  paymentStatus?: string;
  GroupTicket?: string;
  Tickets?: (TicketDto & { ProductId: string; TicketId: string })[];
}

export interface TicketState {
  serviceId: string;
  validityStart: DateTime;
  validityEnd: DateTime;
  blocked?: boolean;
  activatedAt?: DateTime;
}

interface UnpaidTicketInfo {
  paymentStatus: 'pending' | 'failed';
}

export interface SingleTicketInfo extends TicketState {
  paymentStatus: 'successful';
}

export interface GroupTicketInfo {
  paymentStatus: 'successful';
  groupTicket: string;
  tickets: (TicketState & { productId: string; ticketId: string })[];
}

export type TicketInfo = UnpaidTicketInfo | SingleTicketInfo | GroupTicketInfo;

export function isUnpaidTicketInfo(info: TicketInfo): info is UnpaidTicketInfo {
  return info.paymentStatus !== 'successful';
}

/**
 * `in` looks at the key and not at its value. A single ticket given a `groupTicket` key, even an
 * undefined one, would be taken for a group.
 */
export function isGroupTicketInfo(info: TicketInfo): info is GroupTicketInfo {
  return !isUnpaidTicketInfo(info) && 'groupTicket' in info;
}

export function isActivatedSingleTicketInfo(info: SingleTicketInfo): boolean {
  return info.activatedAt !== undefined;
}

/**
 * The first ticket can speak for all, since the mapping refuses an empty group and one that is
 * partly activated.
 */
export function isActivatedGroupTicketInfo({ tickets }: GroupTicketInfo): boolean {
  return tickets[0]?.activatedAt !== undefined;
}

/** Fails on an answer that no ticket can be made of. */
export function mapJsonToTicketInfo(json: TicketInfoDto | null): TicketInfo {
  if (!json) throw new Error('TicketInfo not valid: ticketInfo is undefined');
  if (typeof json.paymentStatus !== 'string') {
    throw new Error('TicketInfo not valid: ticketInfo.paymentStatus is undefined');
  }
  const paymentStatus = mapPaymentStatus(json.paymentStatus);
  if (paymentStatus !== 'successful') return { paymentStatus };
  // Here too the key decides: an answer with `GroupTicket` set to null goes to the group mapping
  // and fails there, rather than passing for a single ticket.
  return 'GroupTicket' in json ? mapJsonToGroupTicketInfo(json) : mapJsonToSingleTicketInfo(json);
}

/**
 * Capitals don't matter, and a word that isn't known counts as pending instead of failing:
 * "Successful" gives successful, "Open" gives pending.
 */
function mapPaymentStatus(status: string): PaymentStatus {
  const word = status.toLowerCase();
  return word === 'successful' || word === 'failed' ? word : 'pending';
}

function mapJsonToSingleTicketInfo(json: TicketDto): SingleTicketInfo {
  const kind = 'SingleTicketInfo';
  const ticket = mapJsonToTicket(json, kind);
  // Checked here and not in `mapJsonToTicket`, because the members of a group may come without a
  // service id.
  if (!ticket.serviceId) throw notValid(kind, 'serviceId is undefined');
  return { paymentStatus: 'successful', ...ticket };
}

function mapJsonToGroupTicketInfo({ GroupTicket, Tickets }: TicketInfoDto): GroupTicketInfo {
  const kind = 'GroupTicketInfo';
  if (!GroupTicket) throw notValid(kind, 'groupTicket is undefined');
  if (!Tickets) throw notValid(kind, 'tickets is undefined');
  if (!Array.isArray(Tickets)) throw notValid(kind, 'tickets is not an array');
  if (Tickets.length === 0) throw notValid(kind, 'tickets is empty');

  const tickets = Tickets.map((member) => ({
    productId: member.ProductId,
    ticketId: member.TicketId,
    ...mapJsonToTicket(member, kind),
  }));
  // A group is activated as a whole or not at all: with one of three members activated the answer
  // is refused.
  if (tickets.some(({ activatedAt }) => activatedAt) && tickets.some(({ activatedAt }) => !activatedAt)) {
    throw notValid(kind, 'tickets contains a mix of activated and not-activated tickets');
  }
  return { paymentStatus: 'successful', groupTicket: GroupTicket, tickets };
}

function mapJsonToTicket(json: TicketDto, kind: string): TicketState {
  // A missing key throws at once. A null passes this step as an invalid `DateTime`, which is
  // refused further down for the start.
  const dateOf = (name: 'validityStart' | 'validityEnd') => {
    if (!(name in json)) throw new Error(`property ${name} is missing`);
    return DateTime.fromISO(json[name] ?? '');
  };
  const { serviceId = '', blocked, activatedAt } = json;
  const [validityStart, validityEnd] = [dateOf('validityStart'), dateOf('validityEnd')];
  // The end only has to be named: the app goes by the product's validity.
  if (!validityStart.isValid) throw notValid(kind, 'validityStart is not a DateTime');
  // Without an activation time the key `activatedAt` is left out altogether, null included,
  // because the activation guards compare with undefined.
  return {
    serviceId,
    validityStart,
    validityEnd,
    blocked,
    ...(activatedAt && { activatedAt: DateTime.fromISO(activatedAt) }),
  };
}

function notValid(kind: string, fault: string): Error {
  return new Error(`TicketInfo not valid for ${kind}: ticketInfo.${fault}`);
}
