import { type Point, toCoordinate } from '../geography/plane';
import { type Box, boxOf, distanceToBox } from '../geography/polygon';
import { lengthOf, nearestOn, pointAlong } from '../geography/polyline';
import { type District, districtAt } from '../ground/districts';
import { isBarrier, type Way } from '../ground/way';
import type { Place } from './place';
import { placeId } from './placeId';

export interface Street {
  id: string;
  name: string;
  district: District;
  /** Both quays of a canal bear one name. */
  parts: Point[][];
  box: Box;
  metres: number;
  /** Such as "7314 KD". */
  postcode: string;
}

const metresPerHouse = 9;
const besideStreet = 13;
const letters = 'ABCDEGHJKLMNPRSTVWXZ';

/** The streets with their houses: even numbers on the right, odd ones on the left. */
export class Streets {
  readonly all: Street[];
  private readonly byId: Map<string, Street>;

  constructor(
    ways: readonly Way[],
    readonly isDry: (point: Point) => boolean,
  ) {
    this.byId = new Map();
    const inDistrict = new Map<District, number>();
    for (const way of ways) {
      const district = isBarrier(way) ? undefined : districtOf(way);
      if (!district) continue;
      const id = placeId('Street', district.town, way.name);
      const known = this.byId.get(id);
      if (known) {
        known.parts.push(way.points);
        known.box = boxOf(known.parts.flat());
        known.metres += lengthOf(way.points);
        continue;
      }
      const number = inDistrict.get(district) ?? 0;
      inDistrict.set(district, number + 1);
      this.byId.set(id, {
        id,
        name: way.name,
        district,
        parts: [way.points],
        box: boxOf(way.points),
        metres: lengthOf(way.points),
        postcode: postcodeOf(district, number),
      });
    }
    this.all = [...this.byId.values()];
  }

  find(id: string): Street | undefined {
    return this.byId.get(id);
  }

  /** Nothing when the street has no such house. */
  address(street: Street, number: number): Place | undefined {
    const metres = Math.ceil(number / 2) * metresPerHouse;
    if (number < 1 || metres > street.metres) return undefined;
    return {
      id: placeId('Address', street.district.town, street.name, String(number)),
      displayName: `${street.name} ${number}`,
      type: 'Address',
      coordinate: toCoordinate(this.doorAt(street, metres, number % 2 === 0)),
      placeName: street.district.town,
      isVisuallyAccessible: 'Unknown',
      isPhysicalDisabledAccessible: 'Unknown',
    };
  }

  nearestHouse(point: Point): { street: Street; number: number } {
    let best = { street: this.all[0]!, metres: 0, offset: Infinity };
    for (const street of this.all) {
      if (distanceToBox(point, street.box) >= best.offset) continue;
      let before = 0;
      for (const part of street.parts) {
        const { metres, offset } = nearestOn(part, point);
        if (offset < best.offset) best = { street, metres: before + metres, offset };
        before += lengthOf(part);
      }
    }
    const pair = Math.max(
      1,
      Math.min(Math.floor(best.street.metres / metresPerHouse), Math.round(best.metres / metresPerHouse)),
    );
    return { street: best.street, number: pair * 2 - 1 };
  }

  private doorAt({ parts }: Street, metres: number, isRight: boolean): Point {
    let left = metres;
    const part = parts.find((points) => {
      const length = lengthOf(points);
      if (left <= length) return true;
      left -= length;
      return false;
    });
    const { point, heading } = pointAlong(part ?? parts.at(-1)!, left);
    const beside = (metresAside: number) => ({
      x: point.x + heading.y * metresAside,
      y: point.y - heading.x * metresAside,
    });
    const side = isRight ? besideStreet : -besideStreet;
    return this.isDry(beside(side)) ? beside(side) : beside(-side);
  }
}

/** A road out of town belongs to the district where it begins. */
function districtOf({ points }: Way): District | undefined {
  return districtAt(points[points.length >> 1]!) ?? districtAt(points[0]!) ?? districtAt(points.at(-1)!);
}

function postcodeOf({ postcode }: District, number: number): string {
  const first = letters[Math.floor(number / letters.length) % letters.length]!;
  return `${postcode} ${first}${letters[number % letters.length]!}`;
}
