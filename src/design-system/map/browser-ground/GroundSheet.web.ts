import { DomUtil, type LatLng, type Map as LeafletMap, type Point } from 'leaflet';
import { drawGround } from './drawGround.web';
import { drawLabels } from './drawLabels.web';
import { type GroundPlane, planeZoom } from './GroundPlane.web';
import { groundColor } from './groundStyle';

interface Sheet {
  zoom: number;
  /** Where the sheet begins, among the layout units of its zoom level. */
  corner: Point;
}

/** A piece of the ground, drawn for one zoom level and stretched while the map is at another. */
export class GroundSheet {
  readonly element = DomUtil.create('div', 'leaflet-zoom-animated');
  readonly zoom: number;
  protected readonly corner: Point;
  private readonly groundOrigin: Point;
  private readonly scale: number;

  constructor(
    protected readonly map: LeafletMap,
    private readonly plane: GroundPlane,
    { zoom, corner }: Sheet,
  ) {
    this.zoom = zoom;
    this.corner = corner;
    this.scale = map.getZoomScale(zoom, planeZoom);
    this.groundOrigin = map.project(plane.origin, zoom);
    this.stretchTo(map.getCenter(), map.getZoom());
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

  /** Draws a square of the ground, so many layout units from the sheet's corner. */
  draw(offset: Point, size: number, { density = window.devicePixelRatio || 1, hasLabels = true } = {}) {
    const canvas = document.createElement('canvas');
    canvas.width = size * density;
    canvas.height = size * density;
    canvas.style.cssText = `position:absolute;left:${offset.x}px;top:${offset.y}px;width:${size}px;height:${size}px`;

    const from = this.corner.add(offset).subtract(this.groundOrigin);
    const { x: left, y: top } = from.divideBy(this.scale);
    const edge = size / this.scale;
    const box = { left, top, right: left + edge, bottom: top + edge };

    const context = canvas.getContext('2d', { alpha: false })!;
    context.fillStyle = groundColor;
    context.fillRect(0, 0, canvas.width, canvas.height);
    const pixels = this.scale * density;
    context.setTransform(pixels, 0, 0, pixels, -from.x * density, -from.y * density);
    drawGround(context, this.plane, this.zoom, this.scale, box);
    context.setTransform(density, 0, 0, density, 0, 0);
    if (hasLabels) drawLabels(context, this.plane, this.zoom, this.scale, box);

    this.element.append(canvas);
    return canvas;
  }
}
