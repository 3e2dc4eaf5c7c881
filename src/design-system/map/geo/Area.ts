import { floatEquals } from '@/app/formatting/numbers';
import type { Coordinate } from '@/app/travel-information/location';
import { calcApproxDistanceInMeters } from './distance';
import { LatLong } from './LatLong';
import { defaultRegion, type Region } from './region';

/** A box on the map, its edges in degrees. */
export class Area {
  readonly west: number;
  readonly east: number;
  readonly south: number;
  readonly north: number;

  constructor(west: number, east: number, south: number, north: number) {
    this.west = Math.min(west, east);
    this.east = Math.max(west, east);
    this.south = Math.min(south, north);
    this.north = Math.max(south, north);
  }

  /** The box that reaches `margin` degrees beyond the coordinate on every side. */
  static fromCoordinate({ latitude, longitude }: Coordinate, margin = 0.001): Area {
    return new Area(longitude, longitude, latitude, latitude).enlarge(margin);
  }

  static fromRegion({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Area {
    return new Area(
      longitude - longitudeDelta / 2,
      longitude + longitudeDelta / 2,
      latitude - latitudeDelta / 2,
      latitude + latitudeDelta / 2,
    );
  }

  toRegion(): Region {
    const { latitude, longitude } = this.approxCenter;
    return { latitude, longitude, latitudeDelta: this.north - this.south, longitudeDelta: this.east - this.west };
  }

  equals(other: Area | null | undefined, precision = 6): boolean {
    return (
      !!other &&
      floatEquals(this.west, other.west, precision) &&
      floatEquals(this.east, other.east, precision) &&
      floatEquals(this.south, other.south, precision) &&
      floatEquals(this.north, other.north, precision)
    );
  }

  enlarge(margin = 0.01): Area {
    return new Area(this.west - margin, this.east + margin, this.south - margin, this.north + margin);
  }

  merge({ west, east, south, north }: Area): Area {
    return new Area(
      Math.min(this.west, west),
      Math.max(this.east, east),
      Math.min(this.south, south),
      Math.max(this.north, north),
    );
  }

  include({ latitude, longitude }: Coordinate): Area {
    return this.merge(new Area(longitude, longitude, latitude, latitude));
  }

  get left(): number {
    return this.west;
  }

  get right(): number {
    return this.east;
  }

  get bottom(): number {
    return this.south;
  }

  get top(): number {
    return this.north;
  }

  get topLeft(): LatLong {
    return new LatLong(this.north, this.west);
  }

  get topRight(): LatLong {
    return new LatLong(this.north, this.east);
  }

  get bottomLeft(): LatLong {
    return new LatLong(this.south, this.west);
  }

  get bottomRight(): LatLong {
    return new LatLong(this.south, this.east);
  }

  get minCoordinates(): LatLong {
    return this.bottomLeft;
  }

  get maxCoordinates(): LatLong {
    return this.topRight;
  }

  get approxCenter(): LatLong {
    return new LatLong((this.north + this.south) / 2, (this.east + this.west) / 2);
  }

  get approxRadiusInMeters(): number {
    return calcApproxDistanceInMeters(this.topLeft, this.bottomRight) / 2;
  }
}

/** What map screens start from until their map tells its region. */
export const defaultArea = Area.fromRegion(defaultRegion);
