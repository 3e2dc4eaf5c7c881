import 'react-native-gesture-handler/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { Platform, Modal as PlatformModal } from 'react-native';
import { Modal } from './Modal';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

test.each([
  { system: 'ios', timesByTheClock: 0 },
  { system: 'android', timesByTheClock: 1 },
] as const)('on $system a modal tells once that it has gone, and no sooner', ({ system, timesByTheClock }) => {
  jest.replaceProperty(Platform, 'OS', system);
  const onModalHide = jest.fn();
  const modal = (isVisible: boolean) => (
    <Modal isVisible={isVisible} onBackdropPress={() => {}} onModalHide={onModalHide} accessibilityLabel="Shops">
      {null}
    </Modal>
  );
  render(modal(true));
  const { onDismiss } = screen.UNSAFE_getByType(PlatformModal).props;

  screen.rerender(modal(false));
  act(() => jest.advanceTimersByTime(1000));
  expect(onModalHide).toHaveBeenCalledTimes(timesByTheClock);

  onDismiss?.();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});
