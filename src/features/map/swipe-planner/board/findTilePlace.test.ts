/*
 * Checks, against a test gateway shared by the whole file, how a tile gets its coordinate: looked
 * up by name, read from its id, or not found at all.
 */
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { findTilePlace } from './findTilePlace';

let gateway: TestGateway;
beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

test('a tile stands for a place with its real coordinate, in whatever language it is named', async () => {
  await startTestApp({ gateway });
  const placeOf = (tile: Partial<TouchSwipePoi>) => findTilePlace(tile as TouchSwipePoi);

  // The lookup asks for the Dutch name and matches on the id, while the name shown is the English
  // one.
  const station = { name: { nl: 'Centraal Station', en: 'Central Station' }, ov9292Location: 'LV1006' };
  expect(await placeOf(station)).toMatchObject({ id: 'LV1006', coordinate: { latitude: expect.closeTo(52.38, 1) } });

  const own = { name: { no_translation: 'Oma' }, ov9292Location: '@52.361,4.902' };
  expect(await placeOf(own)).toMatchObject({ displayName: 'Oma', coordinate: { latitude: 52.361, longitude: 4.902 } });

  // With the lookup failing, the id and name must still come through, since they are enough to
  // plan with.
  gateway.order('/travel-information/getLocations', { status: 500 });
  expect(await placeOf(station)).toMatchObject({ id: 'LV1006', displayName: 'Central Station' });
});
