import type { Stop } from './stop';

/** A lift or an escalator of a station. */
export interface Conveyance {
  id: string;
  type: 'Elevator' | 'Escalator';
  stop: Stop;
  /** Names of the exits and platforms that it serves. */
  exits: string[];
}
