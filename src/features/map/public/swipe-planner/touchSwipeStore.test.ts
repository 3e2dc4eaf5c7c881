/*
 * Exercises the tile store in a started test app, dispatching its actions and reading the board
 * back through its selector. The catalogue service is spied on, so that each refresh gets the
 * answer the test picks, and photo removal is mocked, so that it can be counted without touching a
 * file.
 */
import { removeKeptPhoto } from '@/platform/photos/keptPhotos';
import { startTestApp } from '@/testing/startTestApp';
import { PoiService } from '../pois/PoiService';
import type { TouchSwipePoi } from '../pois/TouchSwipePoi';
import { getName } from '../pois/TouchSwipePoi';
import { touchSwipeStore } from './touchSwipeStore';

jest.mock('@/platform/photos/keptPhotos');
// The first test replaces Date.now, and without this restoring the later ones would run in its
// shifted time.
afterEach(() => jest.restoreAllMocks());

/**
 * The default position of -1 keeps a tile out of the first filling of the board.
 */
function tile(key: string, preloadPosition = -1, name = key): TouchSwipePoi {
  return { key, name: { nl: name, en: name }, category: 'other', ov9292Location: key, preloadPosition };
}

async function start() {
  const { injector, store } = await startTestApp();
  const { actions, selectors } = injector.resolve(touchSwipeStore);
  return {
    actions,
    dispatch: store.dispatch,
    catalogue: jest.spyOn(injector.resolve(PoiService), 'getTouchSwipePois'),
    board: () => selectors.selectedPOIs(store.getState()).map(getName),
  };
}

test('the editors fill the board once; hourly refreshes only bring its tiles up to date', async () => {
  const { actions, dispatch, catalogue, board } = await start();
  const begin = Date.now();
  const refreshAfter = (minutes: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(begin + minutes * 60_000);
    return dispatch(actions.updatePois());
  };

  // A failed load leaves no time behind, so the try one minute later isn't held back as fresh.
  catalogue.mockRejectedValueOnce(new Error('No connection'));
  await refreshAfter(0);
  catalogue.mockResolvedValue([tile('zoo', 5), tile('station', 0), tile('pool'), tile('park', 2)]);
  await refreshAfter(1);
  expect(board()).toEqual(['station', 'park', 'zoo']);

  // Minute 60 is 59 minutes after the load of minute 1, so the catalogue isn't asked. At 62 the
  // zoo gets its new name, the station and the park stay though the catalogue has lost them, and
  // the pool isn't added despite its position 0.
  catalogue.mockResolvedValue([tile('pool', 0), tile('zoo', 1, 'new zoo')]);
  await refreshAfter(60);
  expect(board()).toEqual(['station', 'park', 'zoo']);
  await refreshAfter(62);
  expect(board()).toEqual(['station', 'park', 'new zoo']);
});

test('the board has ten slots and no gaps', async () => {
  const { actions, dispatch, board } = await start();
  // On the empty board 7 lands in slot 0, 10 and -1 are refused, 3 is pulled back to slot 1, and 0
  // replaces the tile that came with 7.
  for (const index of [7, 10, -1, 3, 0]) await dispatch(actions.setSelectedPOI({ index, poi: tile(`at ${index}`) }));
  expect(board()).toEqual(['at 0', 'at 3']);
});

test('a photo stays until no tile shows it', async () => {
  const { actions, dispatch } = await start();
  const poi = { ...tile('own'), imageUrl: { no_translation: 'file:photos/own.jpg' } };
  dispatch(actions.setOwnPOI({ poi }));
  await dispatch(actions.setSelectedPOI({ index: 0, poi }));

  await dispatch(actions.removeOwnPOI({ poi }));
  expect(removeKeptPhoto).not.toHaveBeenCalled();
  await dispatch(actions.setSelectedPOI({ index: 0, poi: tile('zoo') }));
  // The removal is called through map, which also passes an index and the array, so only the first
  // argument is compared.
  expect(jest.mocked(removeKeptPhoto).mock.calls.map(([photo]) => photo)).toEqual(['file:photos/own.jpg']);
});
