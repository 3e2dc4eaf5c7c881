/*
 * Tests the Trevvo prerequisites from the stored record to the screens. Each test writes a record,
 * starts the app on it and then looks at the voveVuda state or at the drawn components. The
 * location module is mocked for the whole file, while the sign-in check is replaced in the tests
 * that need it slow or failing.
 */
import { screen } from '@testing-library/react-native';
import { plainStorage } from '@/platform/storage/plainStorage';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { DashboardTrevvoStatus } from '../public/trevvo/DashboardTrevvoStatus';
import { runTrevvoPrerequisitesCheckIfNeeded } from '../public/trevvo/runTrevvoPrerequisitesCheckIfNeeded';
import { VibeSdk } from '../public/trevvo/VibeSdk';
import { DashboardLoginStartScreen } from './DashboardLoginStartScreen';
import { TrevvoWarnings } from './TrevvoWarnings';

// One permission is granted and the other is not, so an expectation would notice if the two
// answers were swapped.
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getMotionActivityPermissionsAsync: async () => ({ granted: false }),
}));

/**
 * The record has to be in storage before the app starts, and keepsStorage lets it survive the
 * start. The version goes into _persist, where redux-persist looks for it.
 */
async function startWith(stored: object, version = 2) {
  await plainStorage.setItem('persist:@veluno-redux/voveVuda', JSON.stringify({ ...stored, _persist: { version } }));
  return startTestApp({ keepsStorage: true });
}

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
});
// Real timers come back here because one test switches to fake ones and would otherwise leave them
// to the next.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// The mock would grant the location permission, so a value that is still false shows that no check
// ran.
test('with Trevvo off, start-up checks nothing', async () => {
  const { injector, store } = await startWith({ hasActiveSignIn: true });
  await runTrevvoPrerequisitesCheckIfNeeded(injector);
  expect(store.getState().voveVuda).toMatchObject({ hasActiveSignIn: true, hasLocationPermission: false });
});

test('start-up waits five seconds for a slow check, whose answers come later', async () => {
  const { injector, store } = await startWith({ trevvoEnabled: true });
  // Fake timers start after the app has, and before the 8000 ms timer below is made, so that this
  // timer follows the fake clock.
  jest.useFakeTimers();
  jest.spyOn(VibeSdk.auth, 'isRegistered').mockReturnValue(new Promise((resolve) => setTimeout(resolve, 8000, true)));
  // Both must run together: awaiting the check first would wait for a clock that nobody moves. At
  // 5000 of 8000 ms the start-up goes on while the check is still open.
  await Promise.all([runTrevvoPrerequisitesCheckIfNeeded(injector), jest.advanceTimersByTimeAsync(5000)]);
  expect(store.getState().voveVuda.isRefreshingPrerequisites).toBe(true);

  // 5000 + 3000 reaches the 8000 ms at which the sign-in answers true, and the check can finish.
  await jest.advanceTimersByTimeAsync(3000);
  expect(store.getState().voveVuda).toMatchObject({
    isRefreshingPrerequisites: false,
    hasActiveSignIn: true,
    hasLocationPermission: true,
    hasMotionOrActivityPermission: false,
  });
});

test('a failed check keeps the earlier answers, and stands in the place of all other warnings', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(VibeSdk.auth, 'isRegistered').mockRejectedValue(new Error('No answer'));
  const app = await startWith({ trevvoEnabled: true, showOnDashboard: true, hasActiveSignIn: true });
  await runTrevvoPrerequisitesCheckIfNeeded(app.injector);
  await drawView(
    <>
      <DashboardTrevvoStatus />
      <TrevvoWarnings />
      <DashboardLoginStartScreen />
    </>,
    app,
  );
  expect(screen.getAllByText(/could not be fully completed/)).toHaveLength(2);
  expect(screen.queryByText(/Warning/)).toBeNull();
  expect(screen.getByText('Something went wrong in the app')).toBeTruthy();
  // The stored sign-in survived the failed check, and that alone enables the button.
  expect(screen.getByTestId('button-navigate-to-qr-scanner')).toBeEnabled();
});

// The stored record claims a check is running. Kept as it is, it would show a refresh that nothing
// is carrying out.
test('a record of version 1 keeps its switches and loses its checks', async () => {
  const { store } = await startWith({ trevvoEnabled: true, isRefreshingPrerequisites: true }, 1);
  expect(store.getState().voveVuda).toMatchObject({ trevvoEnabled: true, isRefreshingPrerequisites: false });
});
