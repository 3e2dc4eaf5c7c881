import { type Bounds, bounds, type LatLng, type Map as LeafletMap, type Point } from 'leaflet';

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
/** So far from the view a marker is still shown: its picture reaches into it, and the map can go a little way. */
const margin = 110;
const littleWay = 30;

/**
 * Keeps the markers of a Leaflet map in their places. Each of Leaflet's own markers is a composited layer, and hundreds
 * of those make every frame slow; these are painted together, and only those near the view.
 */
export class MarkerPane {
  readonly element: HTMLElement;
  private readonly markers = new Map<HTMLElement, PlacedMarker>();
  private near: Bounds;
  private frame = 0;

  constructor(private readonly map: LeafletMap) {
    this.element = map.getPane('markerPane')!;
    this.near = this.findNear();
    map.on('zoom viewreset resize', () => this.placeAll());
    map.on('move', () => this.showNear());
    map.on('zoomanim', () => this.glide());
    map.on('unload', () => cancelAnimationFrame(this.frame));
  }

  /** Puts a picture on the map, or elsewhere when it is there already. */
  place(picture: HTMLElement, position: LatLng, anchor: { x: number; y: number }, zIndex: number): void {
    const anchoring = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
    const marker = { picture, position, anchoring, at: this.map.latLngToLayerPoint(position) };
    this.markers.set(picture, marker);
    // A browser ignores a z-index that isn't whole.
    picture.style.zIndex = String(Math.round(zIndex * 100_000) + southernness(position));
    move(marker, marker.at);
    show(marker, this.near.contains(marker.at));
  }

  remove(picture: HTMLElement): void {
    this.markers.delete(picture);
  }

  private placeAll(): void {
    cancelAnimationFrame(this.frame);
    this.near = this.findNear();
    for (const marker of this.markers.values()) {
      marker.at = this.map.latLngToLayerPoint(marker.position);
      move(marker, marker.at);
      show(marker, this.near.contains(marker.at));
    }
  }

  private showNear(): void {
    const near = this.findNear();
    if (near.min!.distanceTo(this.near.min!) < littleWay) return;
    this.near = near;
    for (const marker of this.markers.values()) show(marker, near.contains(marker.at));
  }

  /** Leaflet is about to stretch the ground; from the next frame on it counts as being there already. */
  private glide(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame((start) => {
      const ways = Array.from(this.markers.values(), (marker) => {
        return { marker, from: marker.at, to: this.map.latLngToLayerPoint(marker.position) };
      }).filter(({ from, to }) => this.near.contains(from) || this.near.contains(to));
      for (const { marker } of ways) show(marker, true);

      const step = (now: number) => {
        const part = 1 - (1 - Math.min((now - start) / glideMillis, 1)) ** 3;
        for (const { marker, from, to } of ways) {
          const isStillThere = this.markers.get(marker.picture) === marker;
          if (isStillThere) move(marker, from.add(to.subtract(from).multiplyBy(part)));
        }
        if (part < 1) this.frame = requestAnimationFrame(step);
      };
      step(start);
    });
  }

  private findNear(): Bounds {
    const corner = this.map.containerPointToLayerPoint([0, 0]);
    return bounds(corner.subtract([margin, margin]), corner.add(this.map.getSize()).add([margin, margin]));
  }
}

function move({ picture, anchoring }: PlacedMarker, { x, y }: Point): void {
  picture.style.transform = `translate(${x}px, ${y}px) ${anchoring}`;
}

/** A marker that is out of sight keeps its layout, and is back at once. */
function show({ picture }: PlacedMarker, isShown: boolean): void {
  picture.style.contentVisibility = isShown ? '' : 'hidden';
}

/** Of markers with the same zIndex the southern ones stand before the northern ones: below 100,000, to the metre. */
function southernness({ lat }: LatLng): number {
  return Math.round((1 - (lat % 1)) * 99_999);
}
