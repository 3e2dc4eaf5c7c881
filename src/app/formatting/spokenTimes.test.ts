import { i18n } from '@/localisation/v2/i18n';
import { sayDuration } from './spokenTimes';

test('a duration is told in hours and minutes', () => {
  i18n.setLanguage('nl');
  expect([0, 1, 60, 65, 121].map(sayDuration)).toEqual([
    '0 minuten',
    '1 minuut',
    '1 uur',
    '1 uur en 5 minuten',
    '2 uur en 1 minuut',
  ]);
});
