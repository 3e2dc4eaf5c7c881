import type { ElasticSearchApi } from './ElasticSearchApi';
import { ElasticSearchSink } from './ElasticSearchSink';
import type { LogEntry } from './LogEntry';
import { Logger } from './Logger';
import { LogLevel } from './LogLevel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function shipper(sendLogs = jest.fn(async (_: LogEntry[]) => {})) {
  const log = new Logger().registerSink(
    new ElasticSearchSink({ sendLogs } as unknown as ElasticSearchApi, LogLevel.Information),
  );
  return { log, sizes: () => sendLogs.mock.calls.map(([batch]) => batch.length) };
}

test('entries are shipped together a second after the last one', () => {
  const { log, sizes } = shipper();
  for (const pause of [0, 250, 250]) {
    jest.advanceTimersByTime(pause);
    log.info('entry');
  }
  log.debug('never shipped');
  jest.advanceTimersByTime(999);
  expect(sizes()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(sizes()).toEqual([3]);
});

test('a steady stream is shipped a second after its ninth entry', () => {
  const { log, sizes } = shipper();
  for (let i = 0; i < 15; i++) {
    log.info('entry');
    jest.advanceTimersByTime(100);
  }
  jest.advanceTimersByTime(5000);
  expect(sizes()).toEqual([15]);
});

test('a batch that does not arrive is dropped, and the next one is sent', async () => {
  const { log, sizes } = shipper(jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined));
  log.info('lost');
  await jest.advanceTimersByTimeAsync(1000);
  log.info('arrives');
  await jest.advanceTimersByTimeAsync(1000);
  expect(sizes()).toEqual([1, 1]);
});
