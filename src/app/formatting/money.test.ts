import { i18n } from '@/localisation/v2/i18n';
import { currencyInputToNumber, isValidCurrencyInput, toEuro } from './money';

test.each([
  ['nl', '1.234,56', '€ 1.234,56', '0,00'],
  ['en', '1,234.56', '€1,234.56', '0.00'],
] as const)('writes cents as euros in %s', (language, plain, withCurrency, nothing) => {
  i18n.setLanguage(language);
  expect(toEuro(123456)).toBe(plain);
  expect(toEuro(123456, true).replace('\u00a0', ' ')).toBe(withCurrency);
  expect(toEuro(0)).toBe(nothing);
  expect(toEuro(undefined)).toBe('');
});

test.each([
  ['12', 12],
  ['12.', 12],
  ['12,5', 12.5],
  [',75', 0.75],
  ['.5', 0.5],
  ['0,005', 0.01],
])('reads the typed amount %j', (text, euros) => {
  expect(isValidCurrencyInput(text)).toBe(true);
  expect(currencyInputToNumber(text)).toBe(euros);
});

test.each(['', '1.2.3', '-1', ' 1', '1,000.50', '.'])('%j is no amount', (text) => {
  expect(isValidCurrencyInput(text)).toBe(false);
});
