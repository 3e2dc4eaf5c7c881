import { renderHook } from '@testing-library/react-native';
import { restartOnceStored } from '@/app/store/persistence/restartOnceStored';
import { useRestartInOtherTimeZone } from './useRestartInOtherTimeZone';

jest.mock('./singletons', () => ({ zoneAtStart: 'Europe/Brussels', injector: { resolve() {} } }));
jest.mock('@/platform/time-zone/timeZone', () => ({ timeZone: () => 'Europe/London' }));
jest.mock('@/app/store/persistence/restartOnceStored');

test('an app that a push message started before a flight starts anew for its first view', () => {
  renderHook(useRestartInOtherTimeZone);
  expect(restartOnceStored).toHaveBeenCalledTimes(1);
});
