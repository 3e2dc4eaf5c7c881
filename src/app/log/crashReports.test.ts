/** @jest-environment jsdom */
import Bugsnag from '@bugsnag/browser';
import { maskingCallbacks } from '@/platform/crash-reporter/maskingCallbacks';
import { maskSecrets } from './maskSecrets';

test('nothing secret is in what the crash reporter sends of errors and console lines that never passed the log', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const sent: string[] = [];
  const client = Bugsnag.createClient({
    apiKey: '0'.repeat(32),
    releaseStage: 'production',
    autoTrackSessions: false,
    logger: null,
    ...maskingCallbacks(maskSecrets),
  });
  const sendEvent = (payload: unknown, done: () => void) => {
    sent.push(JSON.stringify(payload));
    done();
  };
  Object.assign(client, { _delivery: { sendEvent } });
  const report = (thrown: unknown) => new Promise((resolve) => client.notify(thrown as Error, undefined, resolve));

  history.pushState(null, '', '/cards?xBots=SECRET');
  console.log('Asking with', { headers: { Authorization: 'Bearer SECRET' } });
  await report(new Error('/api/emv/debt/SECRET - 500', { cause: new Error('x - {"refreshToken":"SECRET"}') }));
  await report({ status: 401, body: { password: 'SECRET' } });

  expect(sent).toHaveLength(2);
  expect(sent[0]).toContain('Asking with');
  expect(sent[0]).toContain('refreshToken');
  expect(sent.join()).not.toContain('SECRET');
});
