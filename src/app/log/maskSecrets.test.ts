import { maskSecrets } from './maskSecrets';
import { mask, textRules } from './secretRules';

const pushToken = `dQw4w9WgXcQ:APA91b${'Zx8_k-'.repeat(22)}`;

test.each(textRules)('the rule for "%s" masks that, and no other rule spoils it', (example, pattern, replace) => {
  const text = example.replace(/[«»]/g, '');
  const masked = example.replace(/«.*»/, mask);
  expect(text.replace(pattern, replace)).toBe(masked);
  expect(maskSecrets(text)).toBe(masked);
});

test.each([
  ['GET [https://host/api/emv/trips?xBots=a1b2&from=2026-01-01] - 200', 'GET [https://host/api/emv/trips?***] - 200'],
  ['/emv/travelHistory/missedCheckInOut/4f5e-88?x=1', '/emv/travelHistory/missedCheckInOut/***?***'],
  ['Authorization: Bearer eyJhbGciOiJIUzI1NiJ9.eyJ4Ijoi.c2ln', 'Authorization: Bearer ***'],
  ['card 3528001234567890 is known', 'card *** is known'],
  [`registered ${pushToken}`, 'registered ***'],
  ['x - {"refreshToken":"a\\"bc","xBots":["a"],"n":1}', 'x - {"refreshToken":"***","xBots":"***","n":1}'],
  [JSON.stringify({ body: '{"Password":"abc"}' }), JSON.stringify({ body: '{"Password":"***"}' })],
  ['cut off: {"xBots":["a","b"],"token":"ab', 'cut off: {"xBots":[***],"token":"***'],
  ['NL91ABNA0417164300, nl91 abna 0417 1643 00 and BE68 5390 0754 7034 are refused', '***, *** and *** are refused'],
  ['purchase id:  T81234567, product id: GT2009', 'purchase id:  ***4567, product id: GT2009'],
  ['No type - {"id":"81234567","serviceId":12}', 'No type - {"id":"***4567","serviceId":12}'],
  ['open@main.jsbundle:1:20', 'open@main.jsbundle:1:20'],
  ['{"actionCode":"EENMALIG"}', '{"actionCode":"***"}'],
  ['Could not refresh token: Network Error', 'Could not refresh token: Network Error'],
  ['Is lijn 4 op tijd? Ja', 'Is lijn 4 op tijd? Ja'],
  ['GET [https://host/api/products] - 200', 'GET [https://host/api/products] - 200'],
])('%s', (text, masked) => expect(maskSecrets(text)).toBe(masked));

test('records are masked by the names of their members, and kept where nothing is secret', () => {
  const harmless = { stop: 'Marktplein', lines: [4, 5] };
  expect(maskSecrets(harmless)).toBe(harmless);
  expect(
    maskSecrets({ purchase: { id: 7, barcode: 'AB12', xBots: ['a', 'b'] }, accessToken: 'short', cardNumber: 12 }),
  ).toEqual({ purchase: { id: 7, barcode: '***', xBots: '***' }, accessToken: '***', cardNumber: '***' });

  class Ticket {
    constructor(readonly barcode?: string) {}
  }
  const unused = new Ticket();
  expect(maskSecrets(unused)).toBe(unused);
  expect(maskSecrets({ ticket: new Ticket('AB12') })).toEqual({ ticket: { barcode: '***' } });
});

test('of a ticket’s id the last four characters stay', () => {
  expect(maskSecrets('T81234567', 'PurchaseId')).toBe('***4567');
  expect(maskSecrets([{ id: 81234567, product: { id: 'GT2009' } }, { ticketId: 'T81234568' }], 'Tickets')).toEqual([
    { id: '***4567', product: { id: 'GT2009' } },
    { ticketId: '***4568' },
  ]);
});

test('an error keeps its name and loses its secrets, and the original is untouched', () => {
  const error = new TypeError('https://host/api/emv/debt/4f5e-88 - 500', { cause: new Error('Bearer abc') });
  Object.assign(error, { body: { message: 'ada@post.example is taken' } });
  const masked = maskSecrets(error) as Error;
  expect(masked).toMatchObject({ name: 'TypeError', body: { message: '*** is taken' } });
  expect((masked.cause as Error).message).toBe('Bearer ***');
  expect(masked.message).toBe('https://host/api/emv/debt/*** - 500');
  expect(masked.stack).not.toContain('4f5e-88');
  expect(error.message).toContain('4f5e-88');
});
