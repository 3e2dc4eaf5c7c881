/*
 * Offers the reseller's ticketing interface: list the attractions, ask for ticket types and
 * availability, reserve, cancel, and ask after a reservation. The schemas check the form of a
 * request first; the ReservationBook then applies the rules of sale, and the write functions shape
 * most answers. Refusals thrown on the way become an errorCode with a message. A client creates a
 * reservation first and uses the id it gets for cancelling or asking.
 */
import { DateTime } from 'luxon';
import type { Office } from '../office';
import { answerRefusals, Refusal } from '../Refusal';
import { oneOf, record, shortText } from '../schema';
import { attractions, findAttraction } from './attractions';
import { ReservationBook, type ReservationRequest } from './ReservationBook';
import { writeAvailability, writeReservation, writeTicketType, writeUser } from './resellerAnswers';

interface OfReservation {
  reservationId: string;
}

/**
 * Query values arrive as text, and the schema turns them into numbers. The strict comparison in
 * findAttraction relies on that.
 */
const id = { type: 'integer' };
const day = { type: 'string', format: 'date' };
/**
 * The limit of ten holds for one line, not for the whole reservation, which may have several
 * lines.
 */
const ticketLine = record({ ticketTypeId: id, ticketNumber: { type: 'integer', minimum: 1, maximum: 10 } });

const schemas = {
  ticketTypes: { querystring: record({ userId: id, language: oneOf('nl', 'en'), ticketDate: day }) },
  availability: { querystring: record({ userId: id, startDate: day, endDate: day }) },
  create: {
    body: record(
      {
        userId: id,
        tickets: { type: 'array', minItems: 1, items: ticketLine },
        ticketDate: day,
        ticketTime: { type: 'string', pattern: '^\\d\\d:\\d\\d$' },
      },
      { firstName: shortText, lastName: shortText, email: shortText },
    ),
  },
  cancel: { body: record({ reservationId: shortText }) },
  info: { querystring: record({ reservationId: shortText }) },
};

/**
 * Bounds the work of one availability request, which goes through the days one by one.
 */
const mostDaysAtOnce = 92;

/** The reseller of tickets for the city's attractions. It calls an attraction a user. */
export const resellerOffice: Office = (routes, context) => {
  const book = context.resolve(ReservationBook);
  answerRefusals(routes, ({ code, message }) => ({ errorCode: code, message }));

  // The links to sites and logos are built on the host the request came in on, so they lead back
  // to the address the client used.
  routes.get('/ticketing/AvailableUsers', async ({ protocol, host }) => ({
    users: attractions.map((attraction) => writeUser(attraction, `${protocol}://${host}`)),
  }));

  routes.get<{ Querystring: { userId: number; language: 'nl' | 'en' } }>(
    '/ticketing/TicketTypes',
    { schema: schemas.ticketTypes },
    async ({ query }) => ({
      ticketTypes: findAttraction(query.userId).ticketTypes.map((type) => writeTicketType(type, query.language)),
    }),
  );

  routes.get<{ Querystring: { userId: number; startDate: string; endDate: string } }>(
    '/ticketing/Availability',
    { schema: schemas.availability },
    async ({ query }) => {
      const [first, last] = [DateTime.fromISO(query.startDate), DateTime.fromISO(query.endDate)];
      // Exactly 92 days later is still accepted: from 2026-01-01 the end may be 2026-04-03, but
      // not 2026-04-04. An end before the start passes as well and finds no open days.
      if (last > first.plus({ days: mostDaysAtOnce })) throw new Refusal(4007, 'endDate lies too far ahead');
      return writeAvailability(findAttraction(query.userId), first, last, book);
    },
  );

  routes.post<{ Body: ReservationRequest }>(
    '/ticketing/CreateReservation',
    { schema: schemas.create },
    async ({ body }) => {
      // Whatever the book refuses is thrown here, so an id is returned only for a reservation that
      // has been stored.
      const booking = book.hold(body);
      return { reservationId: booking.id, reservationValidUntil: booking.validUntil };
    },
  );

  routes.post<{ Body: OfReservation }>(
    '/ticketing/CancelReservation',
    { schema: schemas.cancel },
    async ({ body }) => ({
      success: book.cancel(body.reservationId),
    }),
  );

  // Asking is not without effect: for some attractions the first request for a paid reservation
  // changes what the next one gets.
  routes.get<{ Querystring: OfReservation }>('/ticketing/Reservations', { schema: schemas.info }, ({ query }) =>
    writeReservation(book.find(query.reservationId), book),
  );
};
