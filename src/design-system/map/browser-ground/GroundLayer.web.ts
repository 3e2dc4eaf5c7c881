import { DomUtil, Layer, type LeafletEventHandlerFn, type Map as LeafletMap, type ZoomAnimEvent } from 'leaflet';
import type { GroundPlane } from './GroundPlane.web';
import { TileSheet } from './TileSheet.web';

/**
 * The ground under a Leaflet map. It is drawn tile by tile at exactly the map's own zoom level, so that it is sharp
 * wherever the map rests; until then the sheet of the former level is stretched in its place.
 */
export class GroundLayer extends Layer {
  private readonly element = DomUtil.create('div', 'leaflet-layer');
  private sheets: TileSheet[] = [];
  private frame = 0;

  constructor(private readonly plane: GroundPlane) {
    super();
  }

  override onAdd(map: LeafletMap): this {
    map.getPane('tilePane')!.append(this.element);
    this.cover();
    return this;
  }

  override onRemove(): this {
    cancelAnimationFrame(this.frame);
    for (const sheet of this.sheets) sheet.remove();
    this.sheets = [];
    this.element.remove();
    return this;
  }

  override getEvents(): Record<string, LeafletEventHandlerFn> {
    return {
      zoomanim: (event) => {
        const { center, zoom } = event as ZoomAnimEvent;
        for (const sheet of this.sheets) sheet.stretchTo(center, zoom);
      },
      zoom: () => {
        for (const sheet of this.sheets) sheet.stretchTo(this._map.getCenter(), this._map.getZoom());
      },
      move: () => this.drawSoon(),
      moveend: () => this.cover(),
      viewreset: () => this.cover(),
    };
  }

  /** Begins a sheet for the map's zoom level, unless the last one has it. */
  private cover(): void {
    const zoom = this._map.getZoom();
    if (this.sheets.at(-1)?.zoom !== zoom) {
      const sheet = new TileSheet(this._map, this.plane);
      this.element.append(sheet.element);
      this.sheets.push(sheet);
    }
    this.drawSoon();
  }

  private drawSoon(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => this.draw());
  }

  private draw(): void {
    const current = this.sheets.at(-1)!;
    const isComplete = current.drawMissing();
    if (!isComplete) this.drawSoon();
    else {
      for (const former of this.sheets.slice(0, -1)) former.remove();
      this.sheets = [current];
      current.forgetFarTiles();
    }
  }
}
