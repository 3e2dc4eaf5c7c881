/*
 * Holds the fixed list of attractions and the way to find one by id. Each entry carries the data
 * that other code branches on: its kind of opening decides which days and places are sold, and its
 * optional marks change how a paid reservation is answered. Prices are whole cents.
 */
import type { Symbology } from '../barcodePicture';
import { Refusal } from '../Refusal';

export interface TicketType {
  id: number;
  name: { nl: string; en: string };
  cents: number;
}

/**
 * The type picks the rules of sale: date sells whole days until closingHour, without a limit on
 * places; timeslots sells a limited number for each of its times; period has no days to choose
 * from, only the last day on which the ticket holds.
 */
type Opening =
  | { type: 'date'; closedOn: number[]; closingHour: number }
  | { type: 'timeslots'; closedOn: number[]; times: string[]; places: number }
  | { type: 'period' };

/** A venue of the city that sells its tickets through the reseller. */
export interface Attraction {
  id: number;
  /** As the city knows it. */
  name: string;
  opening: Opening;
  ticketTypes: TicketType[];
  symbology: Symbology;
  /**
   * When false, the link to the terms is sent as an empty string.
   */
  hasTerms: boolean;
  needsContactInfo?: boolean;
  /** Its own system makes the barcodes after the payment: the first to ask for them gets none. */
  makesBarcodesLater?: boolean;
  /** Its own system never hands out the barcodes of a paid reservation. */
  isOutOfOrder?: boolean;
}

/**
 * Numbered as Luxon numbers weekdays, from 1 for Monday, because openDays compares them with
 * day.weekday.
 */
const [monday, tuesday] = [1, 2];

/**
 * Derives each id from the attraction and the position in the list: attraction 11 gets 1101 for
 * adults, 1102 for children and 1103 for students. A type put in before others would shift their
 * ids, which kept bookings refer to. Without a student price that type is left out, while a child
 * price of 0 stays as a free ticket.
 */
function ticketTypes(attractionId: number, adult: number, child: number, student?: number): TicketType[] {
  const types = [
    { name: { nl: 'Volwassene', en: 'Adult' }, cents: adult },
    { name: { nl: 'Kind (4 t/m 12 jaar)', en: 'Child (ages 4 to 12)' }, cents: child },
    ...(student ? [{ name: { nl: 'Student', en: 'Student' }, cents: student }] : []),
  ];
  return types.map((type, position) => ({ id: attractionId * 100 + position + 1, ...type }));
}

export const attractions: Attraction[] = [
  {
    id: 11,
    name: 'Planetarium',
    opening: { type: 'timeslots', closedOn: [], times: ['10:00', '11:30', '13:30', '15:00', '19:30'], places: 24 },
    ticketTypes: ticketTypes(11, 1795, 895, 1250),
    symbology: 'QR',
    hasTerms: true,
  },
  {
    id: 12,
    name: 'Dierenpark Hertenkamp',
    opening: { type: 'date', closedOn: [], closingHour: 18 },
    ticketTypes: ticketTypes(12, 2450, 1995),
    symbology: 'CODE128',
    hasTerms: true,
  },
  {
    id: 13,
    name: 'Zoutmuseum',
    opening: { type: 'period' },
    ticketTypes: ticketTypes(13, 1100, 0, 750),
    symbology: 'Aztec',
    hasTerms: false,
    makesBarcodesLater: true,
  },
  {
    id: 14,
    name: 'Museum De Ververij',
    opening: {
      type: 'timeslots',
      closedOn: [tuesday],
      times: ['09:30', '11:00', '12:30', '14:00', '15:30'],
      places: 40,
    },
    ticketTypes: ticketTypes(14, 2000, 500, 1000),
    symbology: 'QR',
    hasTerms: true,
    needsContactInfo: true,
  },
  {
    id: 15,
    name: 'Speelstad De Tol',
    opening: { type: 'date', closedOn: [monday, tuesday], closingHour: 19 },
    ticketTypes: ticketTypes(15, 650, 1375),
    symbology: 'Aztec',
    hasTerms: true,
  },
  {
    id: 16,
    name: 'Klokkenmuseum',
    opening: { type: 'date', closedOn: [], closingHour: 17 },
    ticketTypes: ticketTypes(16, 950, 475),
    symbology: 'QR',
    hasTerms: false,
    isOutOfOrder: true,
  },
];

/**
 * Throws rather than returning undefined, so callers can use the result at once. The message says
 * user because that is the reseller's word for an attraction.
 */
export function findAttraction(id: number): Attraction {
  const attraction = attractions.find((one) => one.id === id);
  if (!attraction) throw new Refusal(4001, 'There is no such user', 404);
  return attraction;
}
