import { i18n } from '@/localisation/v2/i18n';
import { formatDistance } from './distances';

test.each([
  ['nl', ['640 m', '1 km', '2,6 km']],
  ['en', ['640 m', '1 km', '2.6 km']],
] as const)('writes longer distances in kilometres, in %s', (language, texts) => {
  i18n.setLanguage(language);
  expect([640, 1000, 2558].map(formatDistance)).toEqual(texts);
});
