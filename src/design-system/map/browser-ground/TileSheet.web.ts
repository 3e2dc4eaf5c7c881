import { type Map as LeafletMap, type Point, point, bounds as toBounds } from 'leaflet';
import type { GroundPlane } from './GroundPlane.web';
import { GroundSheet } from './GroundSheet.web';

const tileSize = 256;

/** The ground at the map's zoom level, drawn square by square as it comes into view. */
export class TileSheet extends GroundSheet {
  private readonly tiles = new Map<string, { tile: HTMLCanvasElement; offset: Point }>();

  constructor(map: LeafletMap, plane: GroundPlane) {
    super(map, plane, { zoom: map.getZoom(), corner: map.getPixelBounds().min!.round() });
  }

  /** Draws up to `count` tiles, the middle of the view first. Tells whether the view is full. */
  drawMissing(count: number): boolean {
    const missing = this.findMissing();
    for (const { x, y } of missing.slice(0, count)) {
      const offset = point(x * tileSize, y * tileSize);
      this.tiles.set(`${x}/${y}`, { tile: this.draw(offset, tileSize), offset });
    }
    return missing.length <= count;
  }

  /** Tiles far outside the view would fill a phone's memory. */
  forgetFarTiles(): void {
    const { min, max } = this.map.getPixelBounds();
    const size = this.map.getSize();
    const near = toBounds(min!.subtract(size), max!.add(size));
    for (const [key, { tile, offset }] of this.tiles) {
      if (near.contains(this.corner.add(offset))) continue;
      tile.remove();
      this.tiles.delete(key);
    }
  }

  private findMissing(): Point[] {
    const view = this.map.getPixelBounds();
    const first = view.min!.subtract(this.corner).divideBy(tileSize).floor();
    const last = view.max!.subtract(this.corner).divideBy(tileSize).floor();
    const middle = toBounds(first, last).getCenter();
    const missing: Point[] = [];
    for (let y = first.y; y <= last.y; y++) {
      for (let x = first.x; x <= last.x; x++) if (!this.tiles.has(`${x}/${y}`)) missing.push(point(x, y));
    }
    return missing.sort((a, b) => a.distanceTo(middle) - b.distanceTo(middle));
  }
}
