import {
  DomUtil,
  type LatLng,
  Layer,
  type LeafletEventHandlerFn,
  type Map as LeafletMap,
  point,
  type ZoomAnimEvent,
} from 'leaflet';
import type { GroundPlane } from './GroundPlane.web';
import { GroundSheet } from './GroundSheet.web';
import { TileSheet } from './TileSheet.web';

const overview = { zoom: 12, size: 1200 };
/** Milliseconds for which the map keeps its zoom level before the ground is drawn anew for it. */
const restMillis = 200;
/** The first sheet hides the overview, which would only hold up a map that opens. */
const overviewDelayMillis = 400;

/**
 * The ground under a Leaflet map. It is drawn at exactly the map's own zoom level, so that it is sharp wherever the map
 * rests; until then the last sheet is stretched in its place, and under that lies a coarse one of the whole city.
 */
export class GroundLayer extends Layer {
  private readonly element = DomUtil.create('div', 'leaflet-layer');
  private overview?: GroundSheet;
  private sheets: TileSheet[] = [];
  private frame = 0;
  private isFilled = false;
  private restTimer?: ReturnType<typeof setTimeout>;
  private overviewTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly plane: GroundPlane) {
    super();
  }

  override onAdd(map: LeafletMap): this {
    map.getPane('tilePane')!.append(this.element);
    this.overviewTimer = setTimeout(() => this.needOverview(), overviewDelayMillis);
    this.beginSheet();
    return this;
  }

  override onRemove(): this {
    clearTimeout(this.restTimer);
    clearTimeout(this.overviewTimer);
    cancelAnimationFrame(this.frame);
    this.element.remove();
    return this;
  }

  override getEvents(): Record<string, LeafletEventHandlerFn> {
    return {
      zoomanim: (event) => {
        const { center, zoom } = event as ZoomAnimEvent;
        this.stretchTo(center, zoom);
      },
      zoom: () => this.stretchTo(this._map.getCenter(), this._map.getZoom()),
      move: () => this.drawSoon(),
      moveend: () => this.sharpen(),
      viewreset: () => this.sharpen(),
    };
  }

  private needOverview(): GroundSheet {
    this.overview ??= this.drawOverview(this._map);
    return this.overview;
  }

  private drawOverview(map: LeafletMap): GroundSheet {
    const { zoom, size } = overview;
    const corner = map
      .project(this.plane.origin, zoom)
      .subtract([size / 2, size / 2])
      .round();
    const sheet = new GroundSheet(map, this.plane, { zoom, corner });
    sheet.draw(point(0, 0), size, { density: 1, hasLabels: false });
    this.element.prepend(sheet.element);
    return sheet;
  }

  private stretchTo(center: LatLng, zoom: number): void {
    for (const sheet of [this.needOverview(), ...this.sheets]) sheet.stretchTo(center, zoom);
  }

  private sharpen(): void {
    clearTimeout(this.restTimer);
    if (this.isSharp()) this.drawSoon();
    else this.restTimer = setTimeout(() => this.beginSheet(), restMillis);
  }

  private isSharp(): boolean {
    return this.sheets.at(-1)?.zoom === this._map.getZoom();
  }

  private beginSheet(): void {
    const sheet = new TileSheet(this._map, this.plane);
    this.element.append(sheet.element);
    this.sheets.push(sheet);
    this.drawSoon();
  }

  private drawSoon(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => this.draw());
  }

  private draw(): void {
    if (!this.isSharp()) return;
    const current = this.sheets.at(-1)!;
    // Browsers put the work off until the frame is shown, so that it can't be timed: one tile fits into any frame.
    const isComplete = current.drawMissing(this.isFilled ? 1 : Number.POSITIVE_INFINITY);
    this.isFilled = true;
    if (!isComplete) this.drawSoon();
    else {
      for (const former of this.sheets.slice(0, -1)) former.remove();
      this.sheets = [current];
      current.forgetFarTiles();
    }
  }
}
