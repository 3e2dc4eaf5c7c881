/*
 * Lays out an invoice as a Dutch PDF: address, date and card, a summary of the costs, the notice
 * of collection and a table of the trips. The amounts stay in cents until toEuros formats them for
 * a cell.
 */
import { formatCardNumber } from '@/features/account/public/chip-card/cardNumber';
import { toEuros } from '../money';
import { type PdfTable, writePdf } from '../pdf/writePdf';
import { type Customer, fullNameOf } from './customer';
import { costsOf, type FlexTrip } from './flexTrips';
import type { Invoice } from './invoices';

export function writeInvoicePdf(invoice: Invoice, customer: Customer): Promise<Buffer> {
  const { Street, HouseNumber, HouseNumberAdd, PostalCode, City, IBAN } = customer.person;
  // Each inner list becomes one line of the address. Empty parts are filtered out before joining,
  // so a missing addition to the house number leaves no stray space.
  const address = [[fullNameOf(customer)], [Street, HouseNumber, HouseNumberAdd], [PostalCode, City]];

  return writePdf(`Factuur ${invoice.number}`, [
    address.map((line) => line.filter(Boolean).join(' ')).join('\n'),
    `Factuurdatum: ${invoice.date.toFormat('dd-MM-yyyy')}\nOV-chipkaart: ${formatCardNumber(invoice.product.engravedId)}`,
    summaryOf(invoice),
    `Dit bedrag wordt binnen veertien dagen afgeschreven van ${formatCardNumber(IBAN)}.`,
    { heading: 'Je reizen' },
    tripTable(invoice.trips),
  ]);
}

/**
 * The two rows add up to the total, because drawUp made it from the same product price and the
 * same costsOf.
 */
function summaryOf({ product, month, trips, total }: Invoice): PdfTable {
  const period = month.setLocale('nl').toFormat('LLLL yyyy');
  return {
    columns: [{ heading: 'Omschrijving' }, { heading: 'Bedrag', width: 80, align: 'right' }],
    rows: [
      [`${product.description}, ${period}`, toEuros(product.price)],
      [`${trips.length} reizen in ${period}`, toEuros(costsOf(trips))],
    ],
    total: ['Totaal, inclusief btw', toEuros(total)],
  };
}

/**
 * The price column shows what is left after the discount, so it adds up to the trips' row in the
 * summary.
 */
function tripTable(trips: FlexTrip[]): PdfTable {
  return {
    columns: [
      { heading: 'Datum', width: 95 },
      { heading: 'Van' },
      { heading: 'Naar' },
      { heading: 'Korting', width: 55, align: 'right' },
      { heading: 'Prijs', width: 55, align: 'right' },
    ],
    rows: trips.map(({ checkIn, checkOut, fare, discount }) => [
      checkIn.time.toFormat('dd-MM-yyyy HH:mm'),
      checkIn.stop,
      checkOut?.stop ?? 'Niet uitgecheckt',
      toEuros(discount),
      toEuros(fare - discount),
    ]),
  };
}
