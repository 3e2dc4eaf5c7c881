import type { Stop } from './stop';

/** A walk between two stops near each other; each pair stands in the list once for each way. */
export interface FootPath {
  from: Stop;
  to: Stop;
  metres: number;
}
