import { notifyManager, QueryObserver, type QueryObserverResult } from '@tanstack/react-query';
import { RequestError } from '@/app/gateway/RequestError';
import { TimeoutError } from '@/app/gateway/TimeoutError';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { queryClient } from './queryClient';

const { connect } = require('expo-network');

beforeEach(() => {
  jest.useFakeTimers();
  queryClient.mount();
});
afterEach(() => {
  queryClient.unmount();
  queryClient.clear();
  jest.useRealTimers();
});

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** What somebody sees who looks at a query. */
function lookAt(ask: () => Promise<string>) {
  const seen: QueryObserverResult[] = [];
  const observer = new QueryObserver(queryClient, { queryKey: ['lifts'], queryFn: ask });
  const sees = () => observer.getCurrentResult();
  const lookAway = observer.subscribe(notifyManager.batchCalls(() => seen.push(sees())));
  return { seen, sees, lookAway };
}

test.each([
  ['a timeout', new TimeoutError(), 1],
  [
    'a timeout of travel information',
    new TravelInformationFailure('NetworkError', '', '', { cause: new TimeoutError() }),
    1,
  ],
  ['a refusal', new RequestError('No such card', 404), 1],
  ['a hiccup of the gateway', new RequestError('Busy', 503), 2],
  ['a lost connection', new TypeError('Network request failed'), 2],
])('after %s one is told within two seconds', async (_name, failure, requests) => {
  const ask = jest.fn().mockRejectedValue(failure);
  const { sees, lookAway } = lookAt(ask);
  await pass(2);
  expect(sees().error).toBe(failure);
  expect(ask).toHaveBeenCalledTimes(requests);
  lookAway();
});

test('what failed asks again every half minute without a flicker, and at once when the phone is back online', async () => {
  const ask = jest.fn().mockRejectedValue(new TimeoutError());
  const { seen, sees, lookAway } = lookAt(ask);
  connect(false);
  await pass(1);
  seen.length = 0;

  await pass(60);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(seen.filter(({ isError }) => !isError)).toEqual([]);

  ask.mockResolvedValue('The lift works');
  connect(true);
  await pass(1);
  expect(sees().data).toBe('The lift works');
  await pass(60);
  expect(ask).toHaveBeenCalledTimes(4);
  lookAway();
});
