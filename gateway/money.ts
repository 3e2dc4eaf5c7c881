import type { PageLanguage } from './web/sendPage';

/** Amounts travel as text: "12.50". */
export function toAmount(cents: number): string {
  return (cents / 100).toFixed(2);
}

/** For people: "€ 12,50". */
export function toEuros(cents: number, language: PageLanguage = 'nl'): string {
  return (cents / 100).toLocaleString(language, { style: 'currency', currency: 'EUR' });
}
