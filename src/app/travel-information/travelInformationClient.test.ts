import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getLocations, getPlannedJourney, getValidDateRange } from './travelInformation';
import { configureVelunoSharedServices } from './travelInformationClient';

let server: Server | undefined;

async function answerWith(listener: RequestListener, timeoutMillis = 60_000) {
  server = createServer(listener);
  await new Promise<void>((resolve) => server?.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const baseURL = `http://127.0.0.1:${port}/api`;
  configureVelunoSharedServices({ baseURL, headers: { Authorization: 'Bearer token' }, timeoutMillis });
}

afterEach(() => {
  server?.closeAllConnections();
  server?.close();
});

test('a question travels as JSON to the path of its name', async () => {
  await answerWith((request, response) => {
    let body = '';
    request.on('data', (chunk) => {
      body += chunk;
    });
    request.on('end', () => {
      const { method, url, headers } = request;
      response.end(JSON.stringify([{ method, url, body, authorization: headers.authorization }]));
    });
  });

  expect(await getLocations({ query: 'Marktplein' })).toEqual([
    {
      method: 'POST',
      url: '/api/travel-information/getLocations',
      body: '{"query":"Marktplein"}',
      authorization: 'Bearer token',
    },
  ]);
});

const failures: [string, RequestListener, object][] = [
  [
    'an ordered failure',
    (_, response) => response.writeHead(404).end('{"errorType":"NoLocationsFound","message":"Nothing there"}'),
    { errorType: 'NoLocationsFound', message: 'Nothing there', httpStatusCode: 'NotFound', stackTrace: null },
  ],
  [
    'an unknown error type',
    (_, response) => response.writeHead(400).end('{"errorType":"Oops","message":"Oops"}'),
    { errorType: 'Unknown', httpStatusCode: '400' },
  ],
  ['a page of a proxy', (_, response) => response.writeHead(502).end('<html>'), { errorType: 'Unknown' }],
  ['an answer that is no JSON', (_, response) => response.end('<html>'), { errorType: 'Unknown' }],
  ['a lost connection', (request) => request.socket.destroy(), { errorType: 'NetworkError', message: 'Network Error' }],
];

test.each(failures)('%s fails with its record', async (_, listener, failure) => {
  await answerWith(listener);
  await expect(getValidDateRange()).rejects.toMatchObject(failure);
});

test.each([
  ['null', () => getValidDateRange()],
  ['{}', () => getLocations({ query: 'Markt' })],
  ['[null]', () => getLocations({ query: 'Markt' })],
  ['{}', () => getPlannedJourney({ journeyId: 'a' })],
  ['{"journeys":[{}]}', () => getPlannedJourney({ journeyId: 'a' })],
])('the answer %s lacks its shape, and is a failure like any other', async (answer, question) => {
  await answerWith((_, response) => response.end(answer));
  await expect(question()).rejects.toMatchObject({ errorType: 'Unknown', message: 'The answer could not be read' });
});

test('a gateway that does not answer in time counts as a lost connection', async () => {
  await answerWith(() => {}, 50);
  await expect(getValidDateRange()).rejects.toMatchObject({ errorType: 'NetworkError', message: 'Network Error' });
});
