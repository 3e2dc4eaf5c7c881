import type { LogEntry } from './LogEntry';
import { Logger } from './Logger';
import { LogLevel, toLogLevel } from './LogLevel';

function logged(write: (log: Logger) => void): LogEntry {
  const entries: LogEntry[] = [];
  const log = new Logger().registerSink({ Log: (entry) => entries.push(entry) });
  write(log);
  return entries[0]!;
}

test.each<[template: string, values: unknown[], message: string, fields: Record<string, unknown>]>([
  ['Get image for {PurchaseId}', [42], 'Get image for 42', { PurchaseId: 42 }],
  ['LocationService', ['start', 3], 'LocationService', { _0: 'start', _1: 3 }],
  ['Failed {ErrorMessage}', ['no network', 7], 'Failed no network', { ErrorMessage: 'no network', _1: 7 }],
  ['{a} and {a}', [1, 2], '1 and 2', { a: 2 }],
  ['Got {Stop}', [{ id: 7 }], 'Got {"id":7}', { Stop: { id: 7 } }],
  [`{${'n'.repeat(26)}}`, [1], `{${'n'.repeat(26)}}`, { _0: 1 }],
  ['Price {Price}', ['$& $1'], 'Price $& $1', { Price: '$& $1' }],
])('%s with %j', (template, values, message, fields) => {
  const entry = logged((log) => log.info(template, ...values));
  expect(entry).toMatchObject({ message, messageTemplate: template, logLevel: LogLevel.Information });
  expect(Object.fromEntries(entry.fields)).toEqual(fields);
});

test('a sink that throws does not keep the others from the entry', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const seen: string[] = [];
  const log = new Logger()
    .registerSink({
      Log: () => {
        throw new Error('full');
      },
    })
    .registerSink({ Log: (entry) => seen.push(entry.message) });

  log.warn('one');
  log.error(new Error('x'), 'two');

  expect(seen).toEqual(['one', 'two']);
});

test.each([
  ['INFO', LogLevel.Information],
  ['critical', LogLevel.Fatal],
  ['none', LogLevel.Never],
  ['trace', undefined],
  ['constructor', undefined],
])('the level named %s', (name, level) => expect(toLogLevel(name)).toBe(level));
