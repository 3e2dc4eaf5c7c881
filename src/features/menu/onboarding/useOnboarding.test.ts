/*
 * Tests that the onboarding can be left whatever happens to its questions: granted, refused,
 * failing, never answered or answered too late. The hook runs against a test app with a real
 * store, while the permission calls, the crash reporter and the navigator are mocked. The tests
 * read the outcome from the store and from the calls on the mocks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { hasLocationPermission } from '@/app/location/locationPermission';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { askNotificationPermission } from '@/platform/notifications/permission';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { useOnboarding } from './useOnboarding';

jest.mock('@/app/location/locationPermission');
jest.mock('@/platform/notifications/permission');
jest.mock('@/platform/crash-reporter/crashReporter', () => ({ notifyCrashReporter: jest.fn() }));
// Skipping ends in finish, which calls planner.navigateTo, so the stub needs just that method.
jest.mock('@/app/navigation/useAppNavigator', () => ({ useAppNavigator: () => ({ planner: { navigateTo() {} } }) }));

const fail = () => Promise.reject(new Error('No dialog'));

test.each([
  {
    questions: 'granted',
    location: async () => true,
    notifications: async () => 'granted' as const,
    widgets: ['nearbyStops'],
    reports: 0,
  },
  {
    questions: 'refused',
    location: async () => false,
    notifications: async () => 'denied' as const,
    widgets: [],
    reports: 0,
  },
  { questions: 'failing', location: fail, notifications: fail, widgets: [], reports: 2 },
])(
  'skipping ends the onboarding with both questions $questions',
  async ({ location, notifications, widgets, reports }) => {
    // The mocks are shared between the rows, and the exact call counts below would otherwise
    // include the calls of the row before.
    jest.clearAllMocks();
    jest.mocked(hasLocationPermission).mockImplementation(location);
    jest.mocked(askNotificationPermission).mockImplementation(notifications);
    const app = await startTestApp();
    const { result } = renderHook(useOnboarding, { wrapper: surroundingsOf(app) });
    // Lets the work that began with the first render settle, so that it doesn't mix with the
    // action under test.
    await act(async () => {});

    await act(() => result.current.skip());

    expect(app.store.getState()).toMatchObject({ onboarding: { hasOnboarded: true }, widgets: { widgets } });
    // Holds for the failing row too: the location error is caught on its own, so the second
    // question still follows and makes the second report.
    expect(askNotificationPermission).toHaveBeenCalledTimes(1);
    expect(notifyCrashReporter).toHaveBeenCalledTimes(reports);
  },
);

test('a question that nobody answers holds nobody up', async () => {
  // This promise never settles, so only the time limit in goOnAfter can end the wait.
  jest.mocked(hasLocationPermission).mockReturnValue(new Promise(() => {}));
  const app = await startTestApp();
  const { result } = renderHook(useOnboarding, { wrapper: surroundingsOf(app) });
  await act(async () => {});

  // Has to come before skip, which sets its timer at once; a timer set on the real clock would not
  // move with the fake one. The 5000 below equals the hook's patience.
  jest.useFakeTimers();
  const skipping = result.current.skip();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await skipping;
  jest.useRealTimers();
  expect(app.store.getState().onboarding.hasOnboarded).toBe(true);
});

test('a late answer still brings the widget, but leads nowhere when its page has gone', async () => {
  // A placeholder until the promise below is made. Its executor runs straight away, so answer is
  // the real resolve function before the hook asks anything.
  let answer = (_isGranted: boolean) => {};
  jest.mocked(hasLocationPermission).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const app = await startTestApp();
  const { result, unmount } = renderHook(useOnboarding, { wrapper: surroundingsOf(app) });
  await act(async () => {});
  const nextPage = jest.fn();

  const asking = result.current.goOnAfter(result.current.askForLocation({ force: true }), nextPage);
  // The order matters: the page goes first and the answer comes after, so goOnAfter finds the hook
  // unmounted once the question settles. The widget is added inside the question itself, which
  // doesn't look at that.
  unmount();
  answer(true);
  await asking;

  expect(app.store.getState().widgets.widgets).toEqual(['nearbyStops']);
  expect(nextPage).not.toHaveBeenCalled();
});
