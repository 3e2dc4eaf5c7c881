import type { Region } from './region';

/** Layout units that the whole world is wide at zoom level 0. */
const worldWidth = 256;

/** The zoom level at which the region is as wide as a map of that width. */
export function zoomOfRegion({ longitudeDelta }: Region, width: number): number {
  return Math.log2((width * 360) / (worldWidth * longitudeDelta));
}
