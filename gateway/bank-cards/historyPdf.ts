import { DateTime } from 'luxon';
import type { StopAtTimeDto, TripDto } from '@/features/bank-card/public/back-office/emvDtos';
import { toEuros } from '../money';
import { writePdf } from '../pdf/writePdf';
import type { PageLanguage } from '../web/sendPage';
import { totalFareOf } from './CardTrips';

const texts = {
  nl: {
    title: 'Reishistorie',
    headings: { date: 'Datum', line: 'Lijn', checkIn: 'Check-in', checkOut: 'Check-out', fare: 'Prijs' },
    missed: 'Gemist',
    total: 'Totaal',
    noTrips: 'In deze periode is er niet gereisd.',
  },
  en: {
    title: 'Travel history',
    headings: { date: 'Date', line: 'Line', checkIn: 'Check-in', checkOut: 'Check-out', fare: 'Fare' },
    missed: 'Missed',
    total: 'Total',
    noTrips: 'No trips were made in this period.',
  },
};

export function writeHistoryPdf(trips: TripDto[], period: { fromDate: string; toDate: string }, locale: PageLanguage) {
  const { title, headings, missed, total, noTrips } = texts[locale];
  const read = (moment = '') => DateTime.fromISO(moment, { setZone: true, locale });
  const date = (moment?: string) => read(moment).toFormat('d MMM yyyy');
  const stop = (point?: StopAtTimeDto) => (point ? `${read(point.dateTime).toFormat('HH:mm')} ${point.name}` : missed);
  const euros = (cents = 0) => toEuros(cents, locale);

  const table = {
    columns: [
      { heading: headings.date, width: 75 },
      { heading: headings.line, width: 60 },
      { heading: headings.checkIn },
      { heading: headings.checkOut },
      { heading: headings.fare, width: 60, align: 'right' as const },
    ],
    rows: trips.map(({ departure, arrival, modeOfTransport, lineNumber, fareInCents }) => [
      date((departure ?? arrival)?.dateTime),
      `${modeOfTransport} ${lineNumber}`,
      stop(departure),
      stop(arrival),
      euros(fareInCents),
    ]),
    total: [total, '', '', '', euros(totalFareOf(trips))],
  };
  return writePdf(title, [`${date(period.fromDate)} - ${date(period.toDate)}`, trips.length > 0 ? table : noTrips]);
}
