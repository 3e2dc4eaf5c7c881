/*
 * Runs the favourites migration against a test gateway through three starts of the app on the same
 * storage: without a connection, with one, and once more when all is done. Each start returns the
 * old stop codes and the new places, so the steps can be compared.
 */
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway } from '../../../../../gateway/testGateway';
import { migrateCombineExistingFavorites } from './migrateCombineExistingFavorites';

test('old favourite stops wait for a connection, then move to the favourite places; unknown ones are dropped', async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // Version 1 still held bare codes. LV1084 stands twice to show that it arrives once, and 'gone'
  // is the stop that the search doesn't know.
  const record = { favoriteStops: ['LV1084', 'gone', 'LV1007', 'LV1084'], _persist: { version: 1 } };
  await plainStorage.setItem('persist:@veluno-redux/departures', JSON.stringify(record));
  const gateway = await startTestGateway();

  async function start() {
    const { injector, store, persistor } = await startTestApp({ gateway, keepsStorage: true });
    await migrateCombineExistingFavorites(injector);
    // The next start reads from storage, so both slices must be written out first.
    await persistor.flush('departures', 'locations');
    const { departures, locations } = store.getState();
    return { old: departures.favoriteStops.map(({ stopCode }) => stopCode), places: locations.favorites };
  }

  try {
    gateway.order('/travel-information/getLocations', 'broken connection');
    // The failed lookup leaves all four entries, the duplicate too.
    expect(await start()).toEqual({ old: record.favoriteStops, places: [] });
    gateway.mend();
    const moved = await start();
    expect(moved).toMatchObject({
      old: [],
      places: [
        { stopCode: 'LV1084', favoriteType: 'Stop' },
        { stopCode: 'LV1007', favoriteType: 'Station' },
      ],
    });
    // With the old list empty, another start must neither add nor change a place.
    expect(await start()).toEqual(moved);
  } finally {
    await gateway.close();
  }
}, 60_000);
