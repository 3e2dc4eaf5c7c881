/*
 * Lists a customer's invoices and hands out the PDF of one of them as base64 text in JSON. Both
 * routes draw the invoices up anew at each request, and the number that describeInvoice gives as
 * InvoicePDFDocId is what the PDF route searches for.
 */
import type { InvoiceDTO } from '@/features/account/public/records/invoice';
import { toAmount } from '../money';
import type { Office } from '../office';
import { record, shortText } from '../schema';
import { success } from './answers';
import type { Customer } from './customer';
import { writeInvoicePdf } from './invoicePdf';
import { type Invoice, invoicesOf } from './invoices';

export const invoiceRoutes: Office = (routes, { clock }) => {
  routes.get('/mijn-veluno/collection-orders', async ({ customer }) => ({
    ...success,
    CollectionOrders: invoicesOf(customer, clock.now()).map((invoice) => describeInvoice(invoice, customer)),
  }));

  routes.get<{ Querystring: { InvoicePDFDocId: string } }>(
    '/mijn-veluno/invoice-pdf',
    { schema: { querystring: record({ InvoicePDFDocId: shortText }) } },
    async ({ customer, query }, reply) => {
      // The search covers just this customer's invoices, so the number of someone else's is
      // answered as unknown.
      const invoice = invoicesOf(customer, clock.now()).find(({ number }) => number === query.InvoicePDFDocId);
      // Catches both an unknown number and the present month, whose invoice is listed but not yet
      // issued.
      if (!invoice?.isIssued) return reply.status(404).send({ message: 'No such invoice' });
      return { ...success, PDFDocument: (await writeInvoicePdf(invoice, customer)).toString('base64') };
    },
  );
};

function describeInvoice({ number, date, product, trips, total, isIssued }: Invoice, { person }: Customer): InvoiceDTO {
  return {
    InvoiceNumber: number,
    InvoiceDate: date.toISODate()!,
    IBAN: person.IBAN ?? '',
    CardHolder: person,
    EngravedCardId: product.engravedId,
    Trips: String(trips.length),
    CardProductId: product.id,
    CollectionAmount: toAmount(total),
    Product: product.description,
    InvoicePDFDocId: isIssued ? number : undefined,
  };
}
