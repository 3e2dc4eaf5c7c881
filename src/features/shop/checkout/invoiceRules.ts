/*
 * Decides which contact details still stand in the way of an invoice. Prefix and address are never
 * required, so they can stay empty.
 */
import type { InvoiceContactInfo } from '../public/invoice/invoiceStore';

export type InvoiceField = keyof InvoiceContactInfo;

const isValidEmail = (text: string) => text.includes('@');
/**
 * Outer spaces are refused, not trimmed: 'Ann' passes, 'Ann ' doesn't.
 */
const isValidName = (text: string) => text !== '' && text === text.trim();

const rules: Partial<Record<InvoiceField, (text: string) => boolean>> = {
  email: isValidEmail,
  firstName: isValidName,
  lastName: isValidName,
};

/** The fields that keep an invoice from being sent. */
export function invalidFieldsOf(contactInfo: InvoiceContactInfo, isInvoiceToName: boolean): InvoiceField[] {
  // A missing value is tested as empty text, and so fails.
  const required: InvoiceField[] = isInvoiceToName ? ['email', 'firstName', 'lastName'] : ['email'];
  return required.filter((field) => !rules[field]?.(contactInfo[field] ?? ''));
}
