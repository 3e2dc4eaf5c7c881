import { DateTime } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';
import { toEuro } from '@/app/formatting/money';
import { formatCardNumber } from '../public/chip-card/cardNumber';

/** "3528 0412 7790 3165 - Flex Basis", or the number alone. */
export function describeCard(engravedCardId: string, description: string | undefined): string {
  return [formatCardNumber(engravedCardId), description].filter(Boolean).join(' - ');
}

/** A dash for an amount that is absent or couldn't be read. */
export function formatEuros(euros: number | undefined): string {
  return euros === undefined || Number.isNaN(euros) ? '-' : toEuro(euros * 100, true);
}

export function formatShortDate(date: DateTime): string {
  return date.isValid ? toLocalString(date, DateTime.DATE_SHORT) : '';
}
