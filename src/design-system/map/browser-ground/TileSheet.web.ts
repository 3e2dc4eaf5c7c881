import { DomUtil, type LatLng, type Map as LeafletMap, type Point, point, bounds as toBounds } from 'leaflet';
import { drawGround } from './drawGround.web';
import { drawLabels } from './drawLabels.web';
import { type GroundPlane, planeZoom } from './GroundPlane.web';
import { groundColor } from './groundStyle';

const tileSize = 256;
/** Milliseconds of a frame that may go into drawing. */
const budget = 7;

/** Tiles of one zoom level. They are counted from the corner of the view in which the sheet was begun. */
export class TileSheet {
  readonly element = DomUtil.create('div', 'leaflet-zoom-animated');
  readonly zoom: number;
  private readonly tiles = new Map<string, { tile: HTMLCanvasElement; at: Point }>();
  /** Where the first tile's corner and the ground's origin lie among the layout units of the zoom level. */
  private readonly corner: Point;
  private readonly groundOrigin: Point;
  private readonly scale: number;

  constructor(
    private readonly map: LeafletMap,
    private readonly plane: GroundPlane,
  ) {
    this.zoom = map.getZoom();
    this.scale = map.getZoomScale(this.zoom, planeZoom);
    this.corner = map.getPixelBounds().min!.round();
    this.groundOrigin = map.project(plane.origin, this.zoom);
    this.stretchTo(map.getCenter(), this.zoom);
  }

  /** Tiles far outside the view would fill a phone's memory. */
  forgetFarTiles(): void {
    const view = this.map.getPixelBounds();
    const near = toBounds(view.min!.subtract(view.getSize()), view.max!.add(view.getSize()));
    for (const [key, { tile, at }] of this.tiles) {
      if (near.contains(at)) continue;
      tile.remove();
      this.tiles.delete(key);
    }
  }

  remove(): void {
    this.element.remove();
  }

  /** Puts the sheet where it lies in a view of another centre and zoom level. */
  stretchTo(center: LatLng, zoom: number): void {
    const scale = this.map.getZoomScale(zoom, this.zoom);
    const viewCorner = this.map.project(center, zoom).subtract(this.map.getSize().divideBy(2));
    const paneShift = this.map.containerPointToLayerPoint([0, 0]);
    const position = this.corner.multiplyBy(scale).subtract(viewCorner).add(paneShift).round();
    DomUtil.setTransform(this.element, position, scale);
  }

  /** Draws tiles for as long as a frame allows, the middle of the view first; false when some remain. */
  drawMissing(): boolean {
    const end = performance.now() + budget;
    for (const { x, y } of this.findMissing()) {
      if (performance.now() > end) return false;
      this.drawTile(x, y);
    }
    return true;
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

  private drawTile(x: number, y: number): void {
    const tile = document.createElement('canvas');
    const density = window.devicePixelRatio || 1;
    tile.width = tileSize * density;
    tile.height = tileSize * density;
    tile.style.cssText = `position:absolute;width:${tileSize}px;height:${tileSize}px;`;
    tile.style.left = `${x * tileSize}px`;
    tile.style.top = `${y * tileSize}px`;

    const at = this.corner.add([x * tileSize, y * tileSize]);
    const from = at.subtract(this.groundOrigin);
    const { x: left, y: top } = from.divideBy(this.scale);
    const size = tileSize / this.scale;
    const box = { left, top, right: left + size, bottom: top + size };

    const context = tile.getContext('2d', { alpha: false })!;
    context.fillStyle = groundColor;
    context.fillRect(0, 0, tile.width, tile.height);
    const pixels = this.scale * density;
    context.setTransform(pixels, 0, 0, pixels, -from.x * density, -from.y * density);
    drawGround(context, this.plane, this.zoom, this.scale, box);
    context.setTransform(density, 0, 0, density, 0, 0);
    drawLabels(context, this.plane, this.zoom, this.scale, box);

    this.tiles.set(`${x}/${y}`, { tile, at });
    this.element.append(tile);
  }
}
