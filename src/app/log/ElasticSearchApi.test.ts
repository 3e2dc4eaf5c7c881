import type { ApiGateway } from '@/app/gateway/ApiGateway';
import { ElasticSearchApi } from './ElasticSearchApi';
import type { LogEntry } from './LogEntry';
import { Logger } from './Logger';

test('whatever was thrown or logged is shipped readably, and costs no other entry', async () => {
  const entries: LogEntry[] = [];
  const log = new Logger().registerSink({ Log: (entry) => entries.push(entry) });
  const loop: Record<string, unknown> = { count: 1n };
  loop.self = loop;
  log.error(new DOMException('No room left', 'QuotaExceededError'), 'Could not write');
  log.error({ name: 'RequestError', message: 'Bad Gateway', status: 502 }, 'Could not activate');
  log.error({ resultCode: 7, token: 'abc' }, 'Could not log in');
  log.info('Got {Loop}', loop);

  let shipped: unknown;
  const postJson = async (_path: string, _query: unknown, body: unknown) => {
    shipped = JSON.parse(JSON.stringify(body));
  };
  await new ElasticSearchApi({ postJson } as ApiGateway).sendLogs(entries);

  expect(shipped).toMatchObject([
    { exceptions: [{ name: 'QuotaExceededError', message: 'No room left' }] },
    { exceptions: [{ name: 'RequestError', message: 'Bad Gateway' }] },
    { exceptions: [{ name: 'Error', message: '{"resultCode":7,"token":"***"}' }] },
    { Loop: { count: '1', self: '[circular]' } },
  ]);
});
