import { DateTime } from 'luxon';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { readGatewaySetting } from '../../scripts/settings';
import { startTestGateway, type TestGateway } from '../testGateway';
import { AccountMail } from './AccountMail';
import { Customers } from './Customers';
import { sampleEmail } from './sampleCustomer';

const password = readGatewaySetting('SAMPLE_ACCOUNT_PASSWORD');
let gateway: TestGateway;
let now: DateTime;

beforeEach(async () => {
  now = DateTime.fromISO('2026-03-19T20:15');
  gateway = await startTestGateway({ clock: { now: () => now } });
});
afterEach(() => gateway.close());

async function ask(request: string, token = '', body?: object) {
  const [method, path] = request.split(' ');
  const response = await fetch(`${gateway.url}/api/mijn-veluno/${path}`, {
    method,
    headers: { Authorization: `Bearer ${new JWTGenerator().generate()}`, myamyaccesstoken: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { status: response.status, ...(await response.json()) };
}

const logIn = (Password = password, Email = sampleEmail) => ask('POST token', '', { Email, Password });

const postForm = (address: string, form: string) =>
  fetch(address, { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body: form });

test('attempts count down to a lock, which also keeps out the right password for a while', async () => {
  for (const AttemptsLeft of ['2', '1', '0']) expect(await logIn('wrong')).toMatchObject({ AttemptsLeft });
  expect(await logIn()).toEqual({ status: 401, LoginStatus: 'Locked' });
  now = now.plus({ minutes: 16 });
  expect(await logIn()).toMatchObject({ LoginStatus: 'Valid' });
});

test('a token serves its own purpose, for its own time, and until the logout', async () => {
  const first = await logIn();
  for (const other of [first.RefreshToken, first.WebViewToken])
    expect((await ask('GET login', other)).status).toBe(403);
  now = now.plus({ minutes: 16 });
  expect((await ask('GET login', first.AccessToken)).status).toBe(403);

  const second = await ask('POST refreshtoken', first.RefreshToken);
  expect((await ask('POST refreshtoken', first.RefreshToken)).status).toBe(403);
  expect((await ask('POST logout', second.AccessToken)).status).toBe(200);
  expect((await ask('POST refreshtoken', second.RefreshToken)).status).toBe(403);
  const site = await fetch(`${gateway.url}/web/mijn-veluno/nl_nl/account/cardproduct/`, {
    headers: { Authorization: `bearer ${second.WebViewToken}` },
  });
  expect(site.url).toMatch(/account\/inloggen$/);
});

test('a new customer’s link serves once, and nothing of another customer is to be had', async () => {
  const Email = 'sam@veluno.example';
  await ask('POST account', '', { Email, IBAN: 'NL00VLNO0000000000' });
  const link = gateway.resolve(AccountMail).lastLinkTo(Email)!;
  expect((await postForm(link, 'password=first-choice')).status).toBe(200);
  expect((await postForm(link, 'password=second-choice')).status).toBe(410);
  expect(JSON.stringify(gateway.resolve(Customers).byEmail(Email))).not.toMatch(/choice|NL00/);

  const { AccessToken } = await logIn('first-choice', Email);
  await ask('PUT account', AccessToken, { Email: sampleEmail, FirstName: 'Sam' });
  expect(gateway.resolve(Customers).byEmail(sampleEmail)?.person.FirstName).toBe('Noor');
  expect(await ask('GET product-trips?CardProductId=410263', AccessToken)).toMatchObject({ Resultcode: 1085 });
  expect((await ask('GET invoice-pdf?InvoicePDFDocId=202602-410263', AccessToken)).status).toBe(404);
  expect(await ask('GET cards', AccessToken)).toMatchObject({ Cards: [] });
});

test('an invoice is the month’s price and the trips that the history shows', async () => {
  const { AccessToken } = await logIn();
  const { Trips } = await ask('GET product-trips?CardProductId=410263', AccessToken);
  const { CollectionOrders } = await ask('GET collection-orders', AccessToken);

  const february = (Trips as { TripDate: string; TripAmount: string }[]).filter(({ TripDate }) =>
    TripDate.startsWith('2026-02'),
  );
  const total = february.reduce((sum, trip) => sum + Number(trip.TripAmount), 14.5);
  expect(february.length).toBeGreaterThan(10);
  expect(CollectionOrders).toContainEqual(
    expect.objectContaining({ InvoicePDFDocId: '202602-410263', CollectionAmount: total.toFixed(2) }),
  );
});
