import type { InvoiceContactInfo, InvoiceState } from './invoiceStore';

/** What an order says of the invoice: nothing where none is wanted. */
export function contactInfoOf({ isInvoiceWanted, isInvoiceToName, contactInfo }: InvoiceState): InvoiceContactInfo {
  if (!isInvoiceWanted) return {};
  return isInvoiceToName ? contactInfo : { email: contactInfo.email };
}
