import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { RefreshContext, RefreshProvider } from './RefreshProvider';
import { useRefresh } from './useRefresh';

test('parts of a screen refresh together, once at a time, and one that fails holds up no other', async () => {
  let finish = () => {};
  const slow = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const failing = jest.fn(() => {
    throw new Error('No connection');
  });
  const replaced = jest.fn();

  const { result } = renderHook(
    () => {
      useRefresh('replaced', replaced);
      useRefresh('failing', failing);
      useRefresh('replaced', slow);
      return useContext(RefreshContext)!;
    },
    { wrapper: RefreshProvider },
  );
  expect(result.current.isRefreshing).toBe(false);

  await act(async () => void result.current.refresh());
  await act(async () => void result.current.refresh());
  expect(result.current.isRefreshing).toBe(true);
  expect([replaced, failing, slow].map((listener) => listener.mock.calls.length)).toEqual([0, 1, 1]);

  await act(async () => finish());
  expect(result.current.isRefreshing).toBe(false);
});

test('without a provider there is nothing to refresh', () => {
  const { result } = renderHook(() => {
    useRefresh('stops', jest.fn());
    return useContext(RefreshContext);
  });
  expect(result.current).toBeUndefined();
});
