import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

function Departures({ stop }: { stop?: string }) {
  if (!stop) throw new Error('No stop');
  return <Text>{stop}</Text>;
}

test('a screen that fails says so, and is tried again when it comes back', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const shown = (isInFront: boolean, stop?: string) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ScreenErrorBoundary isInFront={isInFront}>
        <Departures stop={stop} />
      </ScreenErrorBoundary>
    </SafeAreaProvider>
  );

  render(shown(true));
  expect(screen.getByText('Oops, something went wrong.')).toBeVisible();

  screen.rerender(shown(false, 'Kade'));
  screen.rerender(shown(true, 'Kade'));
  expect(screen.getByText('Kade')).toBeVisible();
});
