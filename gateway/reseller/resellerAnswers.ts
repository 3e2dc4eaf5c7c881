/*
 * Turns attractions, ticket types, open days and bookings into the shapes the reseller answers
 * with. Most of it only reads, taking dates, places and status from the ReservationBook;
 * writeReservation also leaves a mark on the booking it describes. Barcodes are worked out from
 * the booking's id each time and not stored.
 */
import type { DateTime } from 'luxon';
import { barcodePicture } from '../barcodePicture';
import { theCity } from '../city/theCity';
import { type Attraction, findAttraction, type TicketType } from './attractions';
import { lastDayOfPeriod } from './openings';
import type { Booking, ReservationBook } from './ReservationBook';

export function writeUser({ id, name, hasTerms }: Attraction, origin: string) {
  const { places } = theCity();
  // The attraction has to be findable by its name in the city, since the first result is used
  // without a check.
  const { coordinate, placeName } = places.search(name, undefined, 1)[0]!;
  const [address] = places.near(coordinate, ['Address'], 500, 1);
  // Splits at the last space before the number: "Lange Laan 12" gives the street "Lange Laan" and
  // the number "12". With no address within reach, or one without a plain number at its end, the
  // attraction's name and "1" stand in.
  const [, streetName = name, houseNumber = '1'] = address?.displayName.match(/^(.+) (\d+)$/) ?? [];
  const site = `${origin}/web/attractions/${id}`;
  return {
    userId: String(id),
    userName: name,
    userAddress: {
      houseNumber,
      streetName,
      postalCode: '0000 AA',
      cityName: placeName,
      country: 'NL',
    },
    userWebsite: site,
    userImages: { logo: `${site}/logo.png` },
    userCoordinates: { latitude: String(coordinate.latitude), longitude: String(coordinate.longitude) },
    userPhoneNumber: `+44 20 7946 03${id}`,
    userTerms: hasTerms ? `${site}#terms` : '',
  };
}

export function writeTicketType({ id, name, cents }: TicketType, language: 'nl' | 'en') {
  return {
    ticketTypeId: id,
    ticketTypeName: name[language],
    ticketTypePrice: cents / 100,
    cancelationPolicy: {
      cancelCompleteReservationMinutesBeforeTicketDate: 24 * 60,
      cancelCompleteReservationMinutesAfterReservationDate: 20,
    },
  };
}

export function writeAvailability(attraction: Attraction, first: DateTime, last: DateTime, book: ReservationBook) {
  const { opening } = attraction;
  if (opening.type === 'period') return { availabilityType: opening.type, availabilityPeriod: lastDayOfPeriod(first) };
  const days = book.daysOnSale(attraction, first, last);
  if (opening.type === 'date') return { availabilityType: opening.type, availability: days };

  // A full slot stays in the answer with 0 places instead of being left out.
  const slotsOf = (day: string) => opening.times.map((time) => [time, book.placesLeft(attraction, day, time)]);
  const slotsByDay = days.map((day) => [day, Object.fromEntries(slotsOf(day))]);
  return { availabilityType: opening.type, availability: Object.fromEntries(slotsByDay) };
}

export async function writeReservation(booking: Booking, book: ReservationBook) {
  const status = book.statusOf(booking);
  if (status !== 'SUCCESS') return { status };
  const { symbology, makesBarcodesLater, isOutOfOrder } = findAttraction(booking.userId);
  if (isOutOfOrder) return { status: 'PENDING', errorCode: 'GLOBAL_RESELLER_MAX_RETRIES' };
  // The first request after payment sets the mark and gets an empty list; the next one finds the
  // mark and gets the barcodes. The mark sits on the booking itself, so it must be the kept object
  // and not a copy.
  if (makesBarcodesLater && !booking.isAskedFor) {
    booking.isAskedFor = true;
    return { status, barcodes: [] };
  }

  // Spreads the lines out to one entry for each visitor: two tickets of 1201 and one of 1202
  // become 1201, 1201, 1202. For booking 73100001 their barcodes are 7310000101, 7310000102 and
  // 7310000103.
  const visitors = booking.tickets.flatMap(({ ticketTypeId, ticketNumber }) =>
    Array<number>(ticketNumber).fill(ticketTypeId),
  );
  const barcodes = visitors.map(async (ticketTypeId, position) => {
    const barcode = `${booking.id}${String(position + 1).padStart(2, '0')}`;
    return { ticketTypeId, barcode, barcodeType: symbology, barcodeBase64: await barcodePicture(symbology, barcode) };
  });
  return { status, barcodes: await Promise.all(barcodes) };
}
