import { end, leg } from '../legs/testLegs';
import { findLegIndex } from './legCards';

test.each([
  ['tram', 1],
  ['2', 2],
  ['1', 0],
  ['gone', 0],
])('the leg "%s" opens card %i: by its id, and without one by its position', (legId, index) => {
  const walk = leg('Walk', end('Thuis', '11:50'), end('Kade', '11:58'));
  expect(findLegIndex([walk, { ...walk, id: 'tram' }, walk], legId)).toBe(index);
});
