/*
 * Tests `EmvService` inside a started app against a test gateway, from the request that goes out
 * to the records that come back. Most tests use the gateway's sample cards, and some order a fixed
 * answer to see how broken data or failures are handled.
 */
import { DateTime } from 'luxon';
import { maskSecrets } from '@/app/log/maskSecrets';
import { startTestApp } from '@/testing/startTestApp';
import { bankCards } from '../../../../../gateway/bank-cards/bankCards';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { EmvError } from './EmvError';
import { EmvService } from './EmvService';

const today = DateTime.fromISO('2026-03-02');
const { commuter, inDebt, forgetful, blocked } = bankCards;
let gateway: TestGateway;
let service: EmvService;

beforeAll(async () => {
  // The gateway's clock stands at eight in the morning of `today`, so the sample trips keep fixed
  // dates.
  gateway = await startTestGateway({ clock: { now: () => today.plus({ hours: 8 }) } });
  service = (await startTestApp({ gateway })).injector.resolve(EmvService);
  // The mapper writes each trip that it leaves out to `console.debug`, which would clutter the
  // test output.
  jest.spyOn(console, 'debug').mockImplementation();
});
// All tests share one gateway, and some of them order special answers from it.
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

const history = (page = 0, xBots = [commuter.xBot]) =>
  service.getTravelHistory(xBots, today.minus({ weeks: 4 }), today, page);

test('a payment gives its card and its trips, whatever the capitals of the code', async () => {
  // The service takes euros, so the sample's cents are divided by 100. The code goes in as small
  // letters to show that the service raises them.
  const found = await service.getTravelDetailsForTransaction(
    commuter.referenceCode.toLowerCase(),
    commuter.amountInCents / 100,
  );
  expect(found.xBot).toBe(commuter.xBot);
  expect(found.trips.map(({ date }) => date?.toISODate())).toEqual(['2026-02-27', '2026-02-27']);
});

test('the history is asked for in capitals and to the end of its last day, and comes in pages', async () => {
  // The 48 trips come as 20, 20 and 8, and `nextPage` is null on the last page.
  const pages = [await history(0), await history(1), await history(2)];
  expect(pages.map(({ trips, nextPage }) => [trips.length, nextPage])).toEqual([
    [20, 1],
    [20, 2],
    [8, null],
  ]);
  // `today` is midnight, so the end time shows that the service stretched the last day. The start
  // is sent as it was given.
  expect(gateway.asked('/emv/travelHistory/2')[0]?.body).toEqual({
    xBots: [commuter.xBot.toUpperCase()],
    fromDate: '2026-02-02T00:00:00.000+01:00',
    toDate: '2026-03-02T23:59:59.999+01:00',
  });
});

test('debts and missed check-ins come with their trips', async () => {
  const { debtInCents, relatedTrips } = await service.getDebt(inDebt.xBot);
  expect(relatedTrips).toHaveLength(2);
  // The total has to be the sum of the two related debts.
  expect(debtInCents).toBe(relatedTrips[0]!.debtInCents + relatedTrips[1]!.debtInCents);

  const { trips } = await service.getMissedCkiCko(forgetful.xBot);
  expect(trips.slice(0, 2).map(({ departure, arrival }) => [departure.status, arrival.status])).toEqual([
    ['missing', 'complete'],
    ['complete', 'missing'],
  ]);
});

test('each trip is read as far as it can be, and one that can’t is left out', async () => {
  const stop = { name: 'Lindenpark', dateTime: '2026-03-01T10:00:00+01:00' };
  // Only the first and the last can be read: the second has no `tripId`, the third is null and the
  // fourth has no stops.
  const trips = [
    { tripId: 1, status: 'CHECKINMISSING', departure: stop, modeOfTransport: 'Bus', lineNumber: 'N31', fareInCents: 0 },
    { departure: stop },
    null,
    { tripId: 4 },
    {
      tripId: 5,
      departure: { dateTime: 'soon' },
      arrival: stop,
      modeOfTransport: 'Tram',
      lineNumber: 'N31',
      fareInCents: 186,
    },
  ];
  gateway.order('/emv', { status: 200, body: { trips, nextPage: null } });

  const [first, last, ...rest] = (await history()).trips;
  expect(rest).toEqual([]);
  // The bus line N31 is found in the timetable under the internal name 231. The status makes the
  // departure missing although a stop came with it, the absent arrival is pending, and a fare of 0
  // becomes undefined.
  expect(first).toMatchObject({
    line: { internalLineName: '231' },
    departure: { status: 'missing' },
    arrival: { status: 'pending' },
    fareInCents: undefined,
  });
  // No tram N31 is known, so the line is built from the answer. The departure time "soon" can't be
  // parsed, and the date comes from the arrival.
  expect(last).toMatchObject({ line: { internalLineName: 'N31', modesOfTransport: ['tram'] }, fareInCents: 186 });
  expect(last?.date?.toISODate()).toBe('2026-03-01');
});

test.each([
  ['a code that is too short', () => service.getTravelDetailsForTransaction('NLOV123', 1), 'Invalid srfId'],
  ['a wrong amount', () => service.getTravelDetailsForTransaction(commuter.referenceCode, 0.29), /^We vinden geen/],
  [
    'a blocked card',
    () => service.getTravelDetailsForTransaction(blocked.referenceCode, 5),
    /^Deze betaalpas kan niet/,
  ],
  ['no cards', () => history(-1, []), 'xBots is empty'],
  ['half a page', () => history(1.5), 'page has to be an non-negative integer'],
])('%s is refused', async (_, ask, message) => {
  // `ask` is a function so that each case makes its request inside the test, once for the class
  // and once for the message.
  await expect(ask()).rejects.toThrow(EmvError);
  await expect(ask()).rejects.toThrow(message);
});

// A 503 whose body has no `message` is described by its status. The timetable case fails too,
// because no answer can be mapped without the lines.
test.each([
  ['/emv', 200, { relatedTrips: [] }, 'Error mapping Debt: debtInCents property is absent'],
  ['/emv', 200, { debtInCents: '1', relatedTrips: [] }, 'Error mapping Debt: debtInCents property is not a number'],
  ['/emv', 503, { code: 7 }, /^Error response status code: 503, message: http/],
  ['/timetable', 200, { errorResponse: { errorMessage: 'closed' } }, /all lines for operator VELUNO: closed$/],
])('%s answering %i %j is a failure that can be logged', async (path, status, body, message) => {
  gateway.order(path, { status, body });
  const failure = service.getDebt(inDebt.xBot);
  await expect(failure).rejects.toThrow(message);
  // The card's id is part of the path of a debt request, so the masked error is checked for it.
  expect(String(maskSecrets(await failure.catch((error) => error)))).not.toContain(inDebt.xBot);
});
