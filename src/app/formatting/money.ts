import { i18n } from '@/localisation/v2/i18n';

export function toEuro(cents: number | null | undefined, showCurrency = false): string {
  if (cents === undefined || cents === null) return '';
  return new Intl.NumberFormat(i18n.getLanguage(), {
    ...(showCurrency && { style: 'currency', currency: 'EUR' }),
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  }).format(cents / 100);
}

export function euroAmountToCents(euros: number): number {
  return Math.round(euros * 100);
}

export function isValidCurrencyInput(text: string): boolean {
  return /^([.,]\d+|\d+([.,]\d*)?)$/.test(text);
}

/** Reads a typed amount. Its first separator is the decimal one, so "1.000,50" is 1 euro. */
export function currencyInputToNumber(text: string): number {
  const [euros, ...cents] = text.replace(',', '.').split('.');
  return Math.round(Number.parseFloat(`${euros}.${cents.join('')}`) * 100) / 100;
}
