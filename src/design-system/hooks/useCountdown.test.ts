import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts down to zero and no further', () => {
  const target = DateTime.now().plus({ days: 1, hours: 2, minutes: 3, seconds: 4.7 });
  const { result } = renderHook(() => useCountdown(target));
  expect(result.current).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });

  act(() => jest.advanceTimersByTime(5_000));
  expect(result.current).toEqual({ days: 1, hours: 2, minutes: 2, seconds: 59 });

  act(() => jest.advanceTimersByTime(2 * 24 * 60 * 60 * 1000));
  expect(result.current).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 });
});
