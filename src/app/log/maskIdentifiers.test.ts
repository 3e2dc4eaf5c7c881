import { maskText, maskValue } from './maskIdentifiers';

const pushToken = `dQw4w9WgXcQ:APA91b${'Zx8_k-'.repeat(22)}`;

test.each([
  ['GET [https://host/api/emv/trips?xBots=a1b2&from=2026-01-01] - 200', 'GET [https://host/api/emv/trips?***] - 200'],
  ['https://host/api/emv/debt/4f5e-88 - 404 - Not Found', 'https://host/api/emv/debt/*** - 404 - Not Found'],
  ['/emv/travelHistory/missedCheckInOut/4f5e-88?x=1', '/emv/travelHistory/missedCheckInOut/***?***'],
  ['Authorization: Bearer eyJhbGciOiJIUzI1NiJ9.eyJ4Ijoi.c2ln', 'Authorization: Bearer ***'],
  ['token eyJhbGciOiJIUzI1NiJ9.eyJ4Ijoi.c2ln ended', 'token *** ended'],
  ['card 3528 0012 3456 7890', 'card ***'],
  ['card 3528001234567890 is known', 'card *** is known'],
  [`registered ${pushToken}`, 'registered ***'],
  ['Is lijn 4 op tijd? Ja', 'Is lijn 4 op tijd? Ja'],
  ['GET [https://host/api/products] - 200', 'GET [https://host/api/products] - 200'],
])('%s', (text, masked) => expect(maskText(text)).toBe(masked));

test('records are masked by the names of their members, and kept where nothing is secret', () => {
  const harmless = { stop: 'Marktplein', lines: [4, 5] };
  expect(maskValue(harmless)).toBe(harmless);
  expect(
    maskValue({ purchase: { id: 7, barcode: 'AB12', xBots: ['a', 'b'] }, accessToken: 'short', cardNumber: 12 }),
  ).toEqual({ purchase: { id: 7, barcode: '***', xBots: '***' }, accessToken: '***', cardNumber: '***' });

  class Ticket {
    constructor(readonly barcode?: string) {}
  }
  const unused = new Ticket();
  expect(maskValue(unused)).toBe(unused);
  expect(maskValue({ ticket: new Ticket('AB12') })).toEqual({ ticket: { barcode: '***' } });
});

test('an error keeps its kind and loses its identifiers, and the original is untouched', () => {
  const error = new TypeError('https://host/api/emv/debt/4f5e-88 - 500');
  const masked = maskValue(error) as Error;
  expect(masked).toBeInstanceOf(TypeError);
  expect(masked.message).toBe('https://host/api/emv/debt/*** - 500');
  expect(masked.stack).not.toContain('4f5e-88');
  expect(error.message).toContain('4f5e-88');
});
