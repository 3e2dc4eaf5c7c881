import { formatString as fillOlderText } from '@/localisation/v1/formatString';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { formatToLineTransportString, formatToTrainLineTransportString } from './lineNames';

test('fills every place of a text, also with what looks like a pattern', () => {
  expect(formatString('{{count}} of {{count}}, {{other}}', { count: 3 })).toBe('3 of 3, {{other}}');
  expect(formatString('[{{count}}]', { count: undefined })).toBe('[]');
  expect(formatString('{{price}}', { price: '$& $1' })).toBe('$& $1');
  expect(formatString(undefined, { count: 3 })).toBe('');

  expect(fillOlderText('{0} m {name}', { 0: 250, name: null })).toBe('250 m ');
  expect(fillOlderText(undefined, { name: 'x' })).toBeUndefined();
});

test.each([
  ['nl', ['Veer V3', 'Lijn V3', 'Lijn V3'], ['Veluno Sprinter', 'Trein', 'Lijn']],
  ['en', ['Ferry V3', 'Line V3', 'Line V3'], ['Veluno Sprinter', 'Train', 'Line']],
] as const)('names lines and trains in %s', (language, lines, trains) => {
  i18n.setLanguage(language);
  expect(['Ferry', 'Balloon', 'constructor'].map((type) => formatToLineTransportString('V3', type))).toEqual(lines);
  expect([
    formatToTrainLineTransportString('Train', 'Sprinter', 'Veluno'),
    formatToTrainLineTransportString('Train', 'Night train'),
    formatToTrainLineTransportString('Balloon'),
  ]).toEqual(trains);
});
