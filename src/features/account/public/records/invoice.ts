import type { DateTime } from 'luxon';
import { getStringOrUndefined } from '@/app/formatting/texts';
import { type MijnVelunoUser, mapUserDTOToDomain, type UserDTO } from './user';
import { readDate, readDecimal } from './wireValues';

export interface InvoiceDTO {
  InvoiceNumber: string;
  InvoiceDate: string;
  IBAN: string;
  CardHolder: UserDTO;
  EngravedCardId: string;
  Trips: unknown;
  CardProductId: string;
  CollectionAmount: string;
  Product: string;
  InvoicePDFDocId?: string;
}

export interface MijnVelunoInvoice {
  invoiceNumber: string;
  invoiceDate: DateTime;
  iban: string;
  cardHolder: MijnVelunoUser;
  engravedCardId: string;
  trips: unknown;
  cardProductId: string;
  /** In euros. */
  collectionAmount: number;
  product: string;
  /** Absent where there is no document to fetch. */
  invoicePDFDocId?: string;
}

/** By engraved number, in the order in which the cards first occur. */
export type InvoicesByCard = Map<string, MijnVelunoInvoice[]>;

/** Begins the name of every file that holds an invoice, so that a logout finds them. */
export const invoiceFilePrefix = 'invoice_mijnveluno_';

export function mapInvoiceDTOtoDomain(invoice: InvoiceDTO): MijnVelunoInvoice {
  return {
    invoiceNumber: invoice.InvoiceNumber,
    invoiceDate: readDate(invoice.InvoiceDate),
    iban: invoice.IBAN,
    cardHolder: mapUserDTOToDomain(invoice.CardHolder),
    engravedCardId: invoice.EngravedCardId,
    trips: invoice.Trips,
    cardProductId: invoice.CardProductId,
    collectionAmount: readDecimal(invoice.CollectionAmount),
    product: invoice.Product,
    invoicePDFDocId: getStringOrUndefined(invoice.InvoicePDFDocId),
  };
}

export function groupInvoicesByCard(invoices: MijnVelunoInvoice[]): InvoicesByCard {
  const byCard: InvoicesByCard = new Map();
  for (const invoice of invoices) {
    byCard.set(invoice.engravedCardId, [...(byCard.get(invoice.engravedCardId) ?? []), invoice]);
  }
  return byCard;
}
