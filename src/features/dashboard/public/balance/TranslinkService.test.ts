/*
 * Runs the balance service of a started app against a test gateway, which all the tests share, and
 * checks both the conversion to cents and the types of failure.
 */
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { TranslinkService } from './TranslinkService';

let gateway: TestGateway;
let service: TranslinkService;

beforeAll(async () => {
  gateway = await startTestGateway();
  service = (await startTestApp({ gateway })).injector.resolve(TranslinkService);
});
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

// 0.29 * 100 is just under 29 in floating point, so cutting off would give 28. A missing balance
// is NaN, because 0 is a real one.
test.each([
  [0.29, 29],
  [-3.1, -310],
  [0, 0],
  [null, Number.NaN],
  [undefined, Number.NaN],
])('a balance of %s euro is %s cents', async (cardBalance, cents) => {
  gateway.order('/translink/saldo', { status: 200, body: { cardBalance } });
  expect((await service.getSaldo('3528041277903165')).cardBalanceCents).toBe(cents);
});

test.each([
  ['3528041277900404', 'NotFound'],
  ['3528041277900408', 'BusinessCard'],
  ['3528', 'Invalid'],
])('card %s fails as %s', async (cardNumber, type) => {
  await expect(service.getSaldo(cardNumber)).rejects.toMatchObject({ type });
});
