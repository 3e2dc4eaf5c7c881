/*
 * Tests the line service in a test app that talks to a test gateway, so that query, mapping,
 * filter and order are covered together. One gateway and one service serve all tests, and a test
 * that needs a special answer orders it for the path before it calls the service.
 */
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { TimeTableServiceV1 } from './TimeTableServiceV1';

const path = '/timetable/Timetable/Lines';
let gateway: TestGateway;
let service: TimeTableServiceV1;

beforeAll(async () => {
  gateway = await startTestGateway();
  service = (await startTestApp({ gateway })).injector.resolve(TimeTableServiceV1);
});
// The gateway is shared, so an answer ordered by one test must not reach the next.
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

/**
 * The planning number is the public one with a p in front, 'p9' for line '9', so the two can't be
 * mistaken for each other.
 */
function line(linePublicName: string, modes: string[], dataOwnerCode = 'VELUNO') {
  const modalities = modes.map((transportType) => ({ transportType }));
  return { dataOwnerCode, linePublicName, linePlanningNumber: `p${linePublicName}`, modalities };
}

test('the city’s lines come with their modes', async () => {
  const lines = await service.getAllLines('VELUNO');
  expect(new Set(lines.map(({ modesOfTransport }) => modesOfTransport[0]))).toEqual(
    new Set(['bus', 'ferry', 'subway', 'tram']),
  );
  expect(lines.find(({ lineName }) => lineName === 'N31')?.internalLineName).toBe('231');
  // The projection is the number 0 in TimeTableAPI, but arrives as text because it travels in the
  // query string.
  expect(gateway.asked(path)[0]?.query).toEqual({ DataOwnerCode: 'VELUNO', Projection: '0', Language: 'NL' });
});

test('lines are ordered by first mode and number, without those of another operator', async () => {
  const lines = [
    line('9', []),
    line('1', ['TRAM', 'Bus']),
    line('N32', ['Bus']),
    line('15', ['Bus']),
    line('3', ['Bus'], 'OTHER'),
    line('V1', ['Veerboot']),
    line('2', ['Bus']),
  ];
  gateway.order(path, { status: 200, body: { lines } });

  const ordered = await service.getAllLines('VELUNO');
  expect(ordered.map(({ modesOfTransport, lineName }) => `${modesOfTransport} ${lineName}`)).toEqual([
    'bus 2',
    'bus 15',
    'bus N32',
    'ferry V1',
    'tram,bus 1',
    'unknown 9',
  ]);
});

// The second case holds a valid empty list next to an error response, and the error has to win.
test.each([
  [404, {}, /^Error while fetching all lines for operator VELUNO: .*404/],
  [200, { lines: [], errorResponse: { errorMessage: 'closed' } }, /^Error response while .* VELUNO: closed$/],
  [200, { lines: null }, /VELUNO: no list of lines found in response$/],
])('status %i with %j is a failure', async (status, body, message) => {
  gateway.order(path, { status, body });
  await expect(service.getAllLines('VELUNO')).rejects.toThrow(message);
});
