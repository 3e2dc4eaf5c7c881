/*
 * Checks the locations store by running its actions through the reducer, without a mounted store
 * or a real lookup. Each state is built by reducing a list of actions from `initial`, so the order
 * of the list is the order of events. Places are told apart by id, or by coordinate when they have
 * none. The migration of stored data is called directly, outside the reducer.
 */
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { locationsStore } from './locationsStore';

const { reducer, actions } = locationsStore();
const initial = reducer(undefined, { type: 'start' });

/**
 * The places share one coordinate unless `more` gives another, so a test without ids must pass its
 * own.
 */
function place(id?: string, more: Partial<JourneyAdviceLocation> = {}): JourneyAdviceLocation {
  const coordinate = { latitude: 52.1, longitude: 4.9 };
  return {
    id,
    displayName: `Place ${id}`,
    coordinate,
    isVisuallyAccessible: '',
    isPhysicalDisabledAccessible: '',
    ...more,
  };
}

/**
 * Folds the actions into a state and keeps the ids alone, to compare order and membership.
 */
function after(...done: Parameters<typeof reducer>[1][]) {
  const { recent, favorites } = done.reduce(reducer, initial);
  return { recent: recent.map(({ id }) => id), favorites: favorites.map(({ id }) => id) };
}

test('recent places: newest first, each once, twenty at most, none that is a favourite', () => {
  const { addRecentLocation, addFavorite } = actions;
  const many = Array.from({ length: 22 }, (_, i) => addRecentLocation(place(String(i))));
  // The 22 additions leave 21 down to 2. Adding 20 again moves it to the front. The favourite
  // `home` is dropped before the list is cut to twenty, so 2 is still there at the end.
  const { recent } = after(
    addFavorite(place('home')),
    ...many,
    addRecentLocation(place('20')),
    addRecentLocation(place('home')),
  );
  expect(recent).toEqual(['20', '21', ...Array.from({ length: 18 }, (_, i) => String(19 - i))]);
});

test('a favourite is kept once, leaves the recents, and keeps its place when it is renamed', () => {
  const { addFavorite, addRecentLocation, updateFavorite } = actions;
  // The second `a` is ignored, name and all, as the first one stays; the rename then changes it in
  // place, ahead of `b`.
  const state = [
    addRecentLocation(place('a')),
    addFavorite(place('a')),
    addFavorite(place('b')),
    addFavorite(place('a', { displayName: 'Again' })),
    updateFavorite({ favoriteId: 'a', newName: 'Home', newFavoriteType: 'Home' }),
  ].reduce(reducer, initial);
  expect(state).toMatchObject({
    recent: [],
    favorites: [{ id: 'a', displayName: 'Home', favoriteType: 'Home' }, { id: 'b' }],
  });
});

test('places without an id of their own are told apart by where they are', () => {
  const { addFavorite, addRecentLocation, removeFavorite, updateFavorite } = actions;
  const pointedOut = (longitude: number) => place(undefined, { coordinate: { latitude: 52.1, longitude } });
  const state = [
    addFavorite(pointedOut(1)),
    addFavorite(pointedOut(2)),
    addFavorite(pointedOut(3)),
    addRecentLocation(pointedOut(4)),
    addRecentLocation(pointedOut(1)),
    updateFavorite({ favoriteId: '@52.1,2', newName: 'Allotment' }),
    removeFavorite({ id: '@52.1,3' }),
  ].reduce(reducer, initial);
  expect(state).toMatchObject({
    recent: [pointedOut(4)],
    favorites: [pointedOut(1), { ...pointedOut(2), displayName: 'Allotment' }],
  });
});

test('favourite stops of the departures join once, by id and by stop code', () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { addFavorite, addFavoriteStops } = actions;
  const existing = addFavorite({ ...place('a'), stopCode: '100' });
  expect(after(existing, addFavoriteStops([{ stopCode: '200', location: null }])).favorites).toEqual(['a']);
  // With `a` at code 100, the first stop falls out by id and the second by code, so only `c` is
  // new.
  const stops = [
    { stopCode: '300', location: place('a') },
    { stopCode: '100', location: place('b') },
    { stopCode: '200', location: place('c') },
  ];
  expect(after(existing, addFavoriteStops(stops)).favorites).toEqual(['a', 'c']);

  // Here `a` has no code and takes 300 from the stop with its id, which leaves 100 free for `b`.
  const withoutCode = addFavorite({ ...place('a'), stopCode: null });
  const { favorites } = [withoutCode, addFavoriteStops(stops)].reduce(reducer, initial);
  expect(favorites.map(({ id, stopCode }) => [id, stopCode])).toEqual([
    ['a', '300'],
    ['b', '100'],
    ['c', '200'],
  ]);
});

test('places stored by older versions keep what can be kept', () => {
  const stored = { displayName: 'Thuis', placeName: 'Lindervoort', latitude: 52.1, longitude: 4.9 };
  const migrate = reducer.persistence.migrations[2] as (state: object) => object;
  // Place 2 goes for its latitude of 0; place 3 stays without a type, since `geolocation` has no
  // counterpart.
  expect(
    migrate({
      recent: [
        { ...stored, id: '1', type: 'home' },
        { ...stored, id: '2', type: 'stop', latitude: 0 },
        { ...stored, id: '3', type: 'geolocation' },
      ],
      favorites: [{ icon: 'unheard-of', location: { ...stored, id: '4', type: 'stop' } }],
    }),
  ).toMatchObject({
    recent: [
      { id: '1', type: 'Poi', coordinate: { latitude: 52.1, longitude: 4.9 } },
      { id: '3', type: undefined },
    ],
    favorites: [{ id: '4', type: 'Stop', favoriteType: undefined }],
  });
});

test('stop codes that come late join the favourites as they are by then', () => {
  const { addFavorite, removeFavorite, migrateFavoritesToIncludeStopCode } = actions;
  const lookedUp = [
    { ...place('a'), stopCode: '1' },
    { ...place('b'), stopCode: '2' },
  ];
  // The codes were looked up for `a` and `b`. By the time they arrive `a` is gone and must not
  // come back, and `c`, unknown to the lookup, stays without one.
  const { favorites } = [
    addFavorite(place('a')),
    addFavorite(place('b')),
    removeFavorite({ id: 'a' }),
    addFavorite(place('c')),
    migrateFavoritesToIncludeStopCode.fulfilled(lookedUp, 'request', undefined),
  ].reduce(reducer, initial);
  expect(favorites.map(({ id, stopCode }) => [id, stopCode])).toEqual([
    ['b', '2'],
    ['c', undefined],
  ]);
});
