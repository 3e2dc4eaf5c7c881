import type { Coordinate } from '../geography/plane';
import type { Quay } from './stop';

export type TransitMode = 'Bus' | 'Tram' | 'Metro' | 'Ferry' | 'Train';

export type Direction = 'Outbound' | 'Inbound';

export interface Operator {
  /** The data owner code. */
  code: string;
  name: string;
}

export interface Line {
  operator: Operator;
  /** The number that travellers know, such as "7", "N4" or "V2"; a train's is its product. */
  number: string;
  /** Unique within the operator. A train's has two digits, the first two of its train numbers. */
  planningNumber: string;
  mode: TransitMode;
  colour: string;
  isNight: boolean;
  productFormula?: 'Intercity' | 'Sprinter';
  /** Outbound, then inbound. */
  routes: Route[];
}

export function findLine(lines: readonly Line[], owner: string, planningNumber: string): Line | undefined {
  return lines.find((line) => line.operator.code === owner && line.planningNumber === planningNumber);
}

/** One direction of a line, from its first quay to its last. */
export interface Route {
  line: Line;
  direction: Direction;
  /** Names of the places where it begins and ends, as signs show them. */
  departure: string;
  destination: string;
  quays: Quay[];
  /** The way of the vehicle in travel order, from the first quay to the last. */
  shape: Coordinate[];
  /** How far along the shape each quay lies, in metres; as long as `quays`. */
  distances: number[];
}
