import type { Coordinate } from '@/app/travel-information/location';
import type { VehiclePosition } from '@/app/travel-information/trip';
import { initialBearing, interpolate, isRdOrigin } from '@/design-system/map/geo/position';
import { clamp, interpolateWithModulo } from './interpolation';
import type { RoutePart } from './routeSegments';

interface TimedPosition {
  coordinate: Coordinate;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

/** Where the vehicle was, where it will be, and the way between. */
export interface Prediction {
  last: TimedPosition;
  future: TimedPosition;
  routePart: RoutePart;
}

/** What the marker shows. */
export interface LiveState {
  position?: Coordinate;
  /** Degrees clockwise from north. */
  angle?: number;
  isLive: boolean;
}

/** The part of a turn that the arrow makes at each step. */
const angleSmoothing = 0.3;

export function readPositions({ lastPosition, futurePosition }: VehiclePosition) {
  const future = toTimedPosition(futurePosition);
  return { last: toTimedPosition(lastPosition), future: future && !isRdOrigin(future.coordinate) ? future : undefined };
}

function toTimedPosition(position: VehiclePosition['lastPosition']): TimedPosition | undefined {
  if (!position?.coordinate || !position.time) return undefined;
  return { coordinate: position.coordinate, timestamp: Date.parse(position.time) };
}

/** One step of the animation. While the vehicle stands still it gives the very same state, so that nothing is drawn. */
export function advance(state: LiveState, prediction: Prediction | undefined, now: number): LiveState {
  const lastSegment = prediction?.routePart.segments.at(-1);
  if (!prediction || !lastSegment) return standStill(state, state.position, undefined);

  let metersToGo = shareCovered(prediction, now) * prediction.routePart.length;
  if (metersToGo < prediction.routePart.length) {
    for (const { start, end, length } of prediction.routePart.segments) {
      if (metersToGo < length) {
        const position = interpolate(start, end, metersToGo / length);
        return { position, angle: turn(state.angle, initialBearing(start, end)), isLive: true };
      }
      metersToGo -= length;
    }
  }
  return standStill(state, lastSegment.end, state.angle);
}

function shareCovered({ last, future }: Prediction, now: number): number {
  if (now >= future.timestamp) return 1;
  return clamp((now - last.timestamp) / (future.timestamp - last.timestamp));
}

function turn(angle: number | undefined, bearing: number | undefined): number | undefined {
  if (angle === undefined || bearing === undefined) return bearing ?? angle;
  return interpolateWithModulo(angle, bearing, 360, angleSmoothing);
}

function standStill(state: LiveState, position: Coordinate | undefined, angle: number | undefined): LiveState {
  const isUnchanged = !state.isLive && state.position === position && state.angle === angle;
  return isUnchanged ? state : { position, angle, isLive: false };
}
