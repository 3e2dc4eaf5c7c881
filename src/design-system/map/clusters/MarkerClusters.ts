import Supercluster from 'supercluster';
import type { Coordinate } from '@/app/travel-information/location';
import { Area } from '../geo/Area';

export interface Cluster {
  id: number;
  coordinate: Coordinate;
  count: number;
}

/** Above this zoom level every marker stands alone. */
const lastClusterZoom = 12;
const wholeWorld: [number, number, number, number] = [-180, -85, 180, 85];

/** Which markers of a map stand so close together that one cluster takes their place. */
export class MarkerClusters {
  private readonly markers = new Map<string, Coordinate>();
  private readonly listeners = new Set<() => void>();
  private index?: Supercluster<{ marker: string }>;
  private zoom?: number;
  private isUpdateDue = false;
  private clusters: Cluster[] = [];
  private clustered = new Set<string>();

  /** Returns what takes the marker away. */
  add(marker: string, coordinate: Coordinate): () => void {
    this.markers.set(marker, coordinate);
    this.markersHaveChanged();
    return () => {
      this.markers.delete(marker);
      this.markersHaveChanged();
    };
  }

  /** Without a zoom level nothing is clustered. */
  setZoom(zoom: number | undefined): void {
    const level = zoom === undefined || zoom >= lastClusterZoom + 1 ? undefined : Math.floor(zoom);
    if (level === this.zoom) return;
    this.zoom = level;
    this.updateSoon();
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly getClusters = (): Cluster[] => this.clusters;

  isClustered(marker: string): boolean {
    return this.clustered.has(marker);
  }

  areaOf(cluster: Cluster): Area {
    const [first, ...others] = this.markersOf(cluster.id).map((marker) => this.markers.get(marker)!);
    return others.reduce((area, coordinate) => area.include(coordinate), Area.fromCoordinate(first!));
  }

  private markersHaveChanged(): void {
    this.index = undefined;
    if (this.zoom !== undefined) this.updateSoon();
  }

  /** Markers come and go in great numbers at once. */
  private updateSoon(): void {
    if (this.isUpdateDue) return;
    this.isUpdateDue = true;
    queueMicrotask(() => {
      this.isUpdateDue = false;
      this.update();
      for (const listener of [...this.listeners]) listener();
    });
  }

  private update(): void {
    this.clusters = this.zoom === undefined ? [] : this.findClusters(this.zoom);
    this.clustered = new Set(this.clusters.flatMap(({ id }) => this.markersOf(id)));
  }

  private findClusters(zoom: number): Cluster[] {
    this.index ??= this.makeIndex();
    return this.index.getClusters(wholeWorld, zoom).flatMap(({ geometry, properties }) => {
      if (!('cluster_id' in properties)) return [];
      const [longitude, latitude] = geometry.coordinates as [number, number];
      return { id: properties.cluster_id, coordinate: { latitude, longitude }, count: properties.point_count };
    });
  }

  private makeIndex(): Supercluster<{ marker: string }> {
    const index = new Supercluster<{ marker: string }>({ radius: 35, extent: 200, maxZoom: lastClusterZoom });
    return index.load(
      Array.from(this.markers, ([marker, { latitude, longitude }]) => ({
        type: 'Feature',
        geometry: { type: 'Point', coordinates: [longitude, latitude] },
        properties: { marker },
      })),
    );
  }

  private markersOf(clusterId: number): string[] {
    return this.index!.getLeaves(clusterId, Number.POSITIVE_INFINITY).map(({ properties }) => properties.marker);
  }
}
