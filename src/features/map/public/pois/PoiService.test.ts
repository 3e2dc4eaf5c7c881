/*
 * Tests `PoiService` in a started app with a gateway for tests, and the mapping of a tile on its
 * own. The gateway and the service are made once and shared by the tests. The last test needs
 * neither: it gives the mapper its own entry and assets.
 */
import { getNearbyLocations } from '@/app/travel-information/travelInformation';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { mapPoiTypes } from './MapPoi';
import { mapApiToTouchSwipePoiDomain } from './mapApiToTouchSwipePoiDomain';
import { PoiService } from './PoiService';
import { getImageUrl } from './TouchSwipePoi';

let gateway: TestGateway;
let service: PoiService;

beforeAll(async () => {
  // The gateway comes first, because the app is started with it.
  gateway = await startTestGateway();
  service = (await startTestApp({ gateway })).injector.resolve(PoiService);
});
afterAll(() => gateway.close());

test('the catalogue fills every slot, and each tile has a picture and a place that the planner knows', async () => {
  const tiles = await service.getTouchSwipePois();
  // Tiles without a slot have -1 and don't count here.
  const slots = tiles.map(({ preloadPosition }) => preloadPosition).filter((slot) => slot >= 0);
  // Without a comparison `sort` orders numbers as text, which is right for 0 to 9; a slot 10 would
  // land between 1 and 2.
  expect(slots.sort()).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);

  for (const tile of tiles) {
    // Only the path of the picture's address is used, so the request goes to the gateway, whatever
    // host the address names.
    const picture = await fetch(gateway.url + new URL(getImageUrl(tile)!).pathname);
    expect(picture.headers.get('content-type')).toBe('image/png');
    // The answer isn't looked at: a place that isn't known has to reject, and that fails the test.
    await getNearbyLocations({ locationId: tile.ov9292Location, locationTypes: ['Stop', 'Poi'] });
  }
});

test('service points of every type come in the language of the app', async () => {
  const points = await service.getAllMapPois();
  // Each type has to occur at least once, in whatever order.
  expect(points.map(({ type }) => type)).toEqual(expect.arrayContaining([...mapPoiTypes]));
  expect(points.map(({ name }) => name)).toContain('Ticket machine Lindervoort Centraal');
});

test('a tile falls back on Dutch, and fails without its picture', () => {
  // Both assets have a Dutch file only, so the English picture has to come from the `nl` address
  // of its own asset.
  const assets = ['dutch', 'english'].map((id) => ({ sys: { id }, fields: { file: { nl: { url: `//cms/${id}` } } } }));
  const fields = {
    key: { nl: 'zoo' },
    name: { nl: 'Dierenpark', en: '' },
    image: { nl: { sys: { id: 'dutch' } }, en: { sys: { id: 'english' } } },
    category: { nl: 'other' },
    ov9292Location: { nl: 'zoo' },
    preloadPosition: { nl: 'Rij 5, links' },
  };
  const entry = { sys: { id: 'zoo' }, fields };

  // The English name is blank and gives way to the Dutch one. 'Rij 5, links' is no slot of the
  // board, hence -1.
  expect(mapApiToTouchSwipePoiDomain(assets, entry)).toMatchObject({
    name: { en: 'Dierenpark' },
    imageUrl: { nl: 'https://cms/dutch', en: 'https://cms/english' },
    preloadPosition: -1,
  });
  // Without assets the link to the picture leads nowhere.
  expect(() => mapApiToTouchSwipePoiDomain([], entry)).toThrow('image property is absent');
});
