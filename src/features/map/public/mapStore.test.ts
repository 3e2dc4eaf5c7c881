/*
 * Puts a filter in storage under an older version number, starts the app and checks which lists
 * survive the migrations.
 */
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';

const filter = {
  excludedTransportModes: [],
  excludedTransportTypes: ['Tram'],
  excludedPoiTypes: ['AVM'],
  excludedBrands: ['Check'],
};

// Each row names the lists that come back empty. A record of version 3 meets migration 4 alone and
// loses one list.
test.each([
  [4, {}],
  [3, { excludedTransportTypes: [] }],
  [2, { excludedTransportTypes: [], excludedPoiTypes: [] }],
  [0, { excludedTransportTypes: [], excludedPoiTypes: [], excludedBrands: [] }],
])('the filters that version %i stored come back as far as they still hold', async (version, lost) => {
  // The key has to match that of `mapStore`, after the prefix `persist:`.
  await plainStorage.setItem('persist:@veluno-redux/map', JSON.stringify({ filter, _persist: { version } }));
  const { store } = await startTestApp({ keepsStorage: true });
  expect(store.getState().map.filter).toEqual({ ...filter, ...lost });
});
