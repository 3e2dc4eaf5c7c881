/*
 * Tests the list of routes in two ways: its actions are run through the bare reducer, and an old
 * stored record is read by a started app.
 */
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';
import type { MyRoute } from './MyRoute';
import { routesStore } from './routesStore';

const { reducer, actions } = routesStore();
const { addRoute, removeRoute, updateRoute } = actions;

/**
 * The id follows the name unless given. The first case gives another id, so that the expected ids
 * tell which of two equally named routes was kept: the one added first.
 */
const place = (displayName: string, id = displayName) => ({
  id,
  displayName,
  coordinate: { latitude: 52.1, longitude: 4.9 },
  isVisuallyAccessible: 'Unknown',
  isPhysicalDisabledAccessible: 'Unknown',
});
const route = (from: string, to: string): MyRoute => ({ from: place(from), to: place(to) });

test.each([
  ['the same names are not added twice', addRoute({ from: place('A', 'other'), to: place('B-C') }), ['A>B-C', 'D>E']],
  ['the way back is another route', addRoute(route('E', 'D')), ['A>B-C', 'D>E', 'E>D']],
  ['a changed route keeps its place', updateRoute({ ...route('F', 'G'), previous: route('A', 'B-C') }), ['F>G', 'D>E']],
  ['a route is removed by its names', removeRoute(route('A', 'B-C')), ['D>E']],
  ['which are compared one by one', removeRoute(route('A-B', 'C')), ['A>B-C', 'D>E']],
])('%s', (_, action, expected) => {
  const done = [addRoute(route('A', 'B-C')), addRoute(route('D', 'E')), action];
  // The undefined state makes the reducer begin with its initial state; the action type matches
  // none of the slice's own.
  const { routes } = done.reduce(reducer, reducer(undefined, { type: 'start' }));
  expect(routes.map(({ from, to }) => `${from.id}>${to.id}`)).toEqual(expected);
});

test('of an old record the routes between two fixed places remain', async () => {
  const stop = { id: 'A', displayName: 'A', type: 'stop', latitude: 52.1, longitude: 4.9 };
  // Three routes from the same stop: to a geolocation, to a place with latitude 0 and to the stop
  // itself. Only the last may remain.
  const routes = [{ ...stop, type: 'geolocation' }, { ...stop, latitude: 0 }, stop].map((to) => ({ from: stop, to }));
  await plainStorage.setItem('persist:@veluno-redux/routes', JSON.stringify({ routes, _persist: { version: 1 } }));

  const { store } = await startTestApp({ keepsStorage: true });
  // The flat latitude and longitude have become a coordinate, and the type has a capital.
  const migrated = { ...place('A'), type: 'Stop' };
  expect(store.getState().routes.routes).toEqual([{ from: migrated, to: migrated }]);
});
