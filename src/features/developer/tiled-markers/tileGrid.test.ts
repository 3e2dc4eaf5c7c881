import { Area } from '@/design-system/map/geo/Area';
import { gridOf } from './tileGrid';

test.each([
  ['a view', { latitude: 52.08445, longitude: 5.12 }],
  ['the same view, moved within its tiles', { latitude: 52.08, longitude: 5.11 }],
])('%s is covered by whole tiles of the fixed grid', (_, centre) => {
  expect(gridOf(Area.fromRegion({ ...centre, latitudeDelta: 0.05, longitudeDelta: 0.05 }))).toEqual({
    rows: [
      [5205, 5208],
      [5208, 5211],
    ],
    columns: [
      [507, 510],
      [510, 513],
      [513, 516],
    ],
  });
});
