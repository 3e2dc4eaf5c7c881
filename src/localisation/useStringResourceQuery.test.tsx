import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { Injector } from '@/app/registry/Injector';
import { InjectionProvider } from '@/app/registry/useService';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { startTestGateway, type TestGateway } from '../../gateway/testGateway';
import { useStringResourceQuery } from './useStringResourceQuery';

jest.mock('@/platform/crash-reporter/crashReporter', () => ({ notifyCrashReporter: jest.fn() }));

const cmsContent = mkdtempSync(join(tmpdir(), 'cms-'));
const queryClient = new QueryClient();
const injector = new Injector();
let server: TestGateway;

beforeAll(async () => {
  writeFileSync(
    join(cmsContent, 'stringResource.yaml'),
    `
    close: { key: urls.close, value: { nl: /klaar, en: /done } }
    close-error: { key: urls.closeWithError, value: /error }
    twice: { key: urls.twice, value: /a }
    twice-again: { key: urls.twice, value: /b }`,
  );
  server = await startTestGateway({ cmsContent });
  injector.bindTo(ApiGateway, new ApiGateway(`${server.url}/api`, new JWTGenerator()));
});
afterAll(async () => {
  queryClient.clear();
  await server.close();
});

function wrapper({ children }: PropsWithChildren) {
  return (
    <InjectionProvider value={injector}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </InjectionProvider>
  );
}

test('gives each key its value, and none where there is not exactly one', async () => {
  const keys = ['urls.twice', 'urls.close', 'urls'];
  const { result } = renderHook(() => useStringResourceQuery(keys), { wrapper });
  await waitFor(() => expect(result.current.data).toBeDefined());

  expect(result.current.data).toEqual({ 'urls.close': '/done', 'urls.twice': undefined, urls: undefined });
  const notes = jest.mocked(notifyCrashReporter).mock.calls.map(([note]) => note.message);
  expect(notes.sort()).toEqual([
    expect.stringContaining('Could not retrieve string resource urls.twice: '),
    expect.stringContaining('Could not retrieve string resource urls: '),
  ]);

  const other = renderHook(() => useStringResourceQuery([...keys].reverse()), { wrapper });
  expect(other.result.current.data).toBe(result.current.data);
});

test('a value outlasts a later reading that fails', async () => {
  const { result } = renderHook(() => useStringResourceQuery(['urls.closeWithError']), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual({ 'urls.closeWithError': '/error' }));

  server.order('/cms/stringResource', { status: 500 });
  const later = await act(() => result.current.refetch());
  expect(later.data).toEqual({ 'urls.closeWithError': '/error' });
  server.mend();
});
