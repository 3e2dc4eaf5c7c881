import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Log } from '@/app/log/Log';
import { navigationRef } from '@/app/navigation/navigationRef';
import { ScreenStack } from './ScreenStack';

const failed = 'Oops, something went wrong.';
let stop: string | undefined;

function Departures() {
  if (!stop) throw new Error('No stop');
  return <Text>{stop}</Text>;
}

/** As the bundler treats a file that throws. */
function loadBrokenFile(): never {
  ErrorUtils.getGlobalHandler()(new Error('Broken file'), true);
  throw new TypeError('Cannot read property of undefined');
}

function Working() {
  return <Text>Working</Text>;
}

function startStack() {
  jest.spyOn(console, 'error').mockImplementation();
  const screens = {
    appNavigator: { screen: () => Departures },
    shoppingCartModal: { screen: loadBrokenFile },
    myRoutesSettings: { screen: () => Working },
  };
  render(
    <NavigationContainer ref={navigationRef}>
      <ScreenStack screens={screens} initialRouteName="appNavigator" />
    </NavigationContainer>,
  );
}

test.each<[way: string, retry: () => void]>([
  ['asked to', () => fireEvent.press(screen.getByText('Try again'))],
  [
    'it comes back',
    () => {
      act(() => navigationRef.navigate('myRoutesSettings'));
      act(() => navigationRef.goBack());
    },
  ],
])('a screen that fails says so, and is tried again when %s', (_, retry) => {
  stop = undefined;
  startStack();
  expect(screen.getByText(failed)).toBeVisible();
  stop = 'Kade';
  retry();
  expect(screen.getByText('Kade')).toBeVisible();
});

test('a screen whose file fails is reported, offers the way back and leaves the others alone', () => {
  const reported = jest.spyOn(Log, 'error');
  stop = 'Kade';
  startStack();
  act(() => navigationRef.navigate('shoppingCartModal'));
  expect(reported.mock.lastCall?.[0]).toMatchObject({ message: 'Broken file' });
  fireEvent.press(screen.getByText('Back'));
  expect(screen.getByText('Kade')).toBeVisible();
  expect(screen.queryByText(failed)).toBeNull();
});
