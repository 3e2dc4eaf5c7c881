import { kmToLatitude, kmToLongitude } from './geo/LatLong';
import { applyPadding } from './mapPadding';

const layout = { width: 400, height: 800 };
const region = (widthKm: number, heightKm: number) => ({
  latitude: 52,
  longitude: 5,
  latitudeDelta: kmToLatitude(heightKm),
  longitudeDelta: kmToLongitude(widthKm),
});

test.each([
  ['wide', region(3, 1), 3 / 300],
  ['high', region(1, 8), 8 / 400],
])('a %s region fills the inner box and no more', (_, fitted, kmPerUnit) => {
  const shown = applyPadding(fitted, { top: 50, right: 20, bottom: 350, left: 80 }, layout);
  expect(shown.longitudeDelta).toBeCloseTo(kmToLongitude(400 * kmPerUnit), 10);
  expect(shown.latitudeDelta).toBeCloseTo(kmToLatitude(800 * kmPerUnit), 10);

  // The inner box's middle lies 150 units above the map's and 30 to the right of it.
  expect(shown.latitude + kmToLatitude(150 * kmPerUnit)).toBeCloseTo(52, 10);
  expect(shown.longitude + kmToLongitude(30 * kmPerUnit)).toBeCloseTo(5, 10);
});
