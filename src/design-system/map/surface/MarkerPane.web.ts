import { type Bounds, bounds, type LatLng, type Map as LeafletMap, type Point, point } from 'leaflet';

interface PlacedMarker {
  picture: HTMLElement;
  position: LatLng;
  /** Moves the picture so that its anchor stands on the position. */
  anchoring: string;
  /** In layout units of the map's panes. */
  at: Point;
}

/** As long as Leaflet takes to stretch the ground to another zoom level. */
const glideMillis = 250;
/** How far a picture outside the view can reach into it. */
const reach = point(150, 150);

/**
 * Keeps the markers of a Leaflet map in their places. Each of Leaflet's own markers is a composited layer, and hundreds
 * of those make every frame slow; these are painted together, and only those in view.
 */
export class MarkerPane {
  readonly element: HTMLElement;
  private readonly markers = new Map<HTMLElement, PlacedMarker>();
  private frame = 0;

  constructor(private readonly map: LeafletMap) {
    this.element = map.getPane('markerPane')!;
    map.on('zoom viewreset', () => this.moveAll());
    map.on('move resize', () => this.showNear());
    map.on('zoomanim', () => this.glide());
    map.on('unload', () => cancelAnimationFrame(this.frame));
  }

  /** Puts a picture on the map, or elsewhere when it is there already. */
  place(picture: HTMLElement, position: LatLng, anchor: { x: number; y: number }, zIndex: number): void {
    const anchoring = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
    const marker = { picture, position, anchoring, at: this.map.latLngToLayerPoint(position) };
    this.markers.set(picture, marker);
    picture.style.zIndex = String(zIndex * 100_000 + southernness(position));
    show(marker, marker.at, this.findView());
  }

  remove(picture: HTMLElement): void {
    this.markers.delete(picture);
  }

  private moveAll(): void {
    cancelAnimationFrame(this.frame);
    for (const marker of this.markers.values()) marker.at = this.map.latLngToLayerPoint(marker.position);
    this.showNear();
  }

  private showNear(): void {
    const view = this.findView();
    for (const marker of this.markers.values()) show(marker, marker.at, view);
  }

  /** Leaflet is about to stretch the ground; from the next frame on it counts as being there already. */
  private glide(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame((start) => {
      const view = this.findView();
      const moves = Array.from(this.markers.values(), (marker) => {
        const way = this.map.latLngToLayerPoint(marker.position).subtract(marker.at);
        return { marker, way };
      });
      const step = (now: number) => {
        const part = 1 - (1 - Math.min((now - start) / glideMillis, 1)) ** 3;
        for (const { marker, way } of moves) {
          const isStillThere = this.markers.get(marker.picture) === marker;
          if (isStillThere) show(marker, marker.at.add(way.multiplyBy(part)), view);
        }
        if (part < 1) this.frame = requestAnimationFrame(step);
      };
      step(start);
    });
  }

  private findView(): Bounds {
    const corner = this.map.containerPointToLayerPoint([0, 0]);
    return bounds(corner.subtract(reach), corner.add(this.map.getSize()).add(reach));
  }
}

function show({ picture: { style }, anchoring }: PlacedMarker, at: Point, view: Bounds): void {
  const isNear = view.contains(at);
  style.display = isNear ? '' : 'none';
  if (isNear) style.transform = `translate(${at.x}px, ${at.y}px) ${anchoring}`;
}

/** Of markers with the same zIndex the southern ones stand before the northern ones: below 100,000, to the metre. */
function southernness({ lat }: LatLng): number {
  return Math.round((1 - (lat % 1)) * 99_999);
}
