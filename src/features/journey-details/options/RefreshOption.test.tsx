/*
 * Checks when a finished refresh may close the menu, by holding back the answer until the test
 * lets it go.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Journey } from '@/app/travel-information/journey';
import { drawView } from '@/testing/drawView';
import { RefreshOption } from './RefreshOption';

test.each([
  ['closes the menu', 1, () => {}],
  ['leaves alone the one that was opened after it', 0, () => screen.unmount()],
])('a refresh %s', async (_, timesClosed, leaveMenu) => {
  // Becomes the resolver of the pending refresh, so the menu can be left between the press and the
  // answer.
  let answer = () => {};
  async function refresh() {
    await new Promise<void>((resolve) => (answer = resolve));
    return { error: null } as never;
  }
  const closeMenu = jest.fn();
  await drawView(
    <RefreshOption journey={{ legs: [] as Journey['legs'] } as Journey} onRefresh={refresh} onCloseMenu={closeMenu} />,
  );

  fireEvent.press(screen.getByTestId('refresh-button'));
  leaveMenu();
  // Inside act, so that what follows the await has run before the calls are counted.
  await act(async () => answer());
  expect(closeMenu).toHaveBeenCalledTimes(timesClosed);
});
