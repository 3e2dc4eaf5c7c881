/*
 * Checks hit-testing on a board where `extra` is 10: the big block ends at 347.5, each row is 77.5
 * high and the footer starts at 630.
 */
import { getTileForPosition, layOutBoard } from './boardLayout';

const tiles = layOutBoard({ width: 300, height: 675 });

test.each([
  ['the large tile at the top left', 10, 200, 0],
  ['the tile below it', 10, 215, 1],
  ['the large tile at the right', 290, 200, 3],
  ['the middle of the last row of pictures', 150, 450, 8],
  ['the third favourite', 290, 550, 12],
  ['my location', 10, 625, 19],
  ['the edge between two tiles', 150, 50, undefined],
  ['the footer', 10, 635, undefined],
])('a finger on %s', (_, x, y, id) => {
  expect(getTileForPosition(tiles, { x, y })).toBe(id);
});
