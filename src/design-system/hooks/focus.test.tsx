import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { AppState, type AppStateStatus } from 'react-native';
import { useCountdown } from './useCountdown';
import { useCurrentTime } from './useCurrentTime';
import { useEffectOnViewActive } from './useEffectOnViewActive';
import { useIsScreenInFront } from './useIsScreenInFront';

const Stack = createNativeStackNavigator<{ first: undefined; second: undefined }>();

interface ProbeProps<Result> {
  useHook: () => Result;
  told: { result?: Result };
}

function Probe<Result>({ useHook, told }: ProbeProps<Result>) {
  told.result = useHook();
  return null;
}

/** Shows a screen that runs the hook, and gives what the hook said last. */
function runInScreen<Result>(useHook: () => Result) {
  const navigation = createNavigationContainerRef<{ first: undefined; second: undefined }>();
  const told: { result?: Result } = {};
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => <Probe useHook={useHook} told={told} />}</Stack.Screen>
        <Stack.Screen name="second">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    told,
    leave: () => act(() => navigation.navigate('second')),
    comeBack: () => act(() => navigation.goBack()),
  };
}

const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));

const appStateListeners = new Set<(state: AppStateStatus) => void>();

function turnApp(state: AppStateStatus): void {
  AppState.currentState = state;
  act(() => appStateListeners.forEach((listener) => void listener(state)));
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-02T08:15:00+01:00') });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) } as never;
  });
});
afterEach(() => jest.useRealTimers());

test('focus is told 200 ms late, and a passing change never', () => {
  const { told, leave, comeBack } = runInScreen(() => useIsScreenInFront());

  pass(199);
  expect(told.result).toBe(false);
  pass(1);
  expect(told.result).toBe(true);

  leave();
  pass(199);
  comeBack();
  pass(1);
  expect(told.result).toBe(true);

  leave();
  pass(200);
  expect(told.result).toBe(false);
});

test('the clock ticks while its screen is in front, and catches up on return', () => {
  const { told, leave, comeBack } = runInScreen(() => useCurrentTime({ seconds: 15 }));
  const time = () => (told.result as DateTime).toFormat('mm:ss');
  pass(200);
  expect(time()).toBe('15:00');
  pass(14_800);
  expect(time()).toBe('15:15');

  leave();
  pass(200);
  pass(59_800);
  expect(time()).toBe('15:15');

  comeBack();
  pass(200);
  expect(time()).toBe('16:15');

  turnApp('background');
  pass(62_000);
  expect(time()).toBe('16:15');
  turnApp('active');
  expect(time()).toBe('17:17');
});

test('a countdown rests while its screen is covered, and goes to zero and no further', () => {
  const target = DateTime.now().plus({ days: 1, hours: 2, minutes: 3, seconds: 4.7 });
  const { told, leave, comeBack } = runInScreen(() => useCountdown(target));
  expect(told.result).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });
  pass(5_000);
  expect(told.result).toEqual({ days: 1, hours: 2, minutes: 2, seconds: 59 });

  leave();
  pass(2 * 24 * 60 * 60 * 1000);
  expect(told.result).toEqual({ days: 1, hours: 2, minutes: 2, seconds: 59 });
  comeBack();
  expect(told.result).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 });
});

test('a view refreshes on focus, and on return to the app only when it is in front', () => {
  const returnToApp = () => turnApp('active');
  const refresh = jest.fn();

  const { leave, comeBack } = runInScreen(() => useEffectOnViewActive(refresh));
  expect(refresh).toHaveBeenCalledTimes(1);
  returnToApp();
  expect(refresh).toHaveBeenCalledTimes(2);

  leave();
  returnToApp();
  expect(refresh).toHaveBeenCalledTimes(2);
  comeBack();
  expect(refresh).toHaveBeenCalledTimes(3);
});
