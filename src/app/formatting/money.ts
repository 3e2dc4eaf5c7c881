import { i18n } from '@/localisation/v2/i18n';

export function toEuro(cents: number | null | undefined, showCurrency = false): string {
  if (cents === undefined || cents === null) return '';
  return euroFormat(i18n.getLanguage(), showCurrency).format(cents / 100);
}

/** Making a format takes longer than all else that a price needs. */
const formats = new Map<string, Intl.NumberFormat>();

function euroFormat(language: string, showCurrency: boolean): Intl.NumberFormat {
  const key = `${language}/${showCurrency}`;
  const format =
    formats.get(key) ??
    new Intl.NumberFormat(language, {
      ...(showCurrency && { style: 'currency', currency: 'EUR' }),
      minimumFractionDigits: 2,
      maximumFractionDigits: 2,
    });
  formats.set(key, format);
  return format;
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
