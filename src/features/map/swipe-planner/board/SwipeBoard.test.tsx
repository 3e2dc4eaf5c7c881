/*
 * Checks that a look-up that takes a while leads to plans only for a traveller who is still at the
 * board. The look-up is a promise that the test resolves by hand, so each way of leaving falls
 * between the choice of the tiles and the answer.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { findTilePlace } from './findTilePlace';
import { SwipeBoard } from './SwipeBoard';

jest.mock('./findTilePlace');

const box = { left: 0, top: 0, width: 100, height: 100 };
const zoo = { id: 'zoo', displayName: 'Zoo', coordinate: { latitude: 52.3, longitude: 4.9 } };

/**
 * Filled when the spy is drawn beside the board. The functions in the table read it only when they
 * run, which is after that.
 */
let navigation: NavigationProp<Record<string, undefined>>;

function NavigationSpy() {
  navigation = useNavigation();
  return null;
}

test.each([
  ['stays', 1, () => {}],
  ['opens another screen', 0, () => navigation.dispatch({ type: 'PUSH', payload: { name: 'view' } })],
  ['turns to the map', 0, () => screen.unmount()],
])('a traveller who %s while the places are looked up is led to %s plans', async (_, plans, goElsewhere) => {
  const app = await startTestApp();
  const { setSelectedPOI } = app.injector.resolve(touchSwipeStore).actions;
  // The board offers only tiles with a name as ends, so both slots need a picture first.
  for (const index of [0, 1]) {
    const poi = { key: `tile${index}`, name: { no_translation: 'Zoo' }, ov9292Location: 'zoo' } as TouchSwipePoi;
    await app.store.dispatch(setSelectedPOI({ index, poi }));
  }
  let answer = (_place: typeof zoo) => {};
  // The executor runs at once, so answer holds the real resolver before it is called. Every
  // look-up gets this same promise, and one answer settles them all.
  jest.mocked(findTilePlace).mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  const plan = jest.fn();
  const tiles = [0, 1].map((id) => ({ id, box }));
  await drawView(
    <>
      <NavigationSpy />
      <SwipeBoard tiles={tiles} onSelectLocations={plan} />
    </>,
    app,
  );

  // The first tap picks the start and the second the end.
  for (const { id } of tiles) fireEvent(screen.getByTestId(`swipe-tile-${id}`), 'accessibilityTap');
  await act(async () => goElsewhere());
  await act(async () => answer(zoo));
  expect(plan).toHaveBeenCalledTimes(plans);
});
