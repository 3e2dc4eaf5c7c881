import type { Box } from '@/platform/app-window/measureInWindow';
import { favoriteTileIds, myLocationTileId, otherLocationTileId } from './tileIds';

export interface Point {
  x: number;
  y: number;
}

export interface BoardSize {
  width: number;
  height: number;
}

export interface TileBox {
  id: number;
  box: Box;
}

const buttonRowHeight = 50;
export const footerHeight = 45;

/** Where each tile lies, the lowest id first. The tiles are drawn by these boxes, so a finger meets what it sees. */
export function layOutBoard({ width, height }: BoardSize): TileBox[] {
  // The big block starts from half of the board and each row from a tenth; they share what is left alike.
  const extra = (0.2 * height - buttonRowHeight - footerHeight) / 4;
  const blockHeight = 0.5 * height + extra;
  const rowHeight = 0.1 * height + extra;
  const [half, large, medium] = [width / 2, 0.6 * blockHeight, 0.4 * blockHeight];

  const row = (index: number, ids: number[], ownHeight = rowHeight) =>
    ids.map((id, column) => ({
      id,
      box: {
        left: (column * width) / ids.length,
        top: blockHeight + index * rowHeight,
        width: width / ids.length,
        height: ownHeight,
      },
    }));

  return [
    { id: 0, box: { left: 0, top: 0, width: half, height: large } },
    { id: 1, box: { left: 0, top: large, width: half, height: medium } },
    { id: 2, box: { left: half, top: 0, width: half, height: medium } },
    { id: 3, box: { left: half, top: medium, width: half, height: large } },
    ...row(0, [4, 5, 6]),
    ...row(1, [7, 8, 9]),
    ...row(2, favoriteTileIds),
    ...row(3, [myLocationTileId, otherLocationTileId], buttonRowHeight),
  ];
}

/** A point on an edge belongs to no tile. */
export function getTileForPosition(tiles: TileBox[], { x, y }: Point): number | undefined {
  'worklet';
  return tiles.find(({ box }) => box.left < x && x < box.left + box.width && box.top < y && y < box.top + box.height)
    ?.id;
}
