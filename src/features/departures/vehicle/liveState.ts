import type { Coordinate } from '@/app/travel-information/location';
import type { VehiclePosition } from '@/app/travel-information/trip';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';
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

/** How long a vehicle that has reached its predicted place counts as live: the next answer needs a moment. */
const graceMillis = 5000;
const standingWithinMeters = 20;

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
  if (!prediction) return standStill(state, state.position, undefined, false);
  const { last, future, routePart } = prediction;
  const isUpToDate = now < future.timestamp + graceMillis;
  const lastSegment = routePart.segments.at(-1);
  if (!lastSegment) {
    const isAtStop = calcApproxDistanceInMeters(last.coordinate, future.coordinate) < standingWithinMeters;
    return standStill(state, isAtStop ? future.coordinate : state.position, undefined, isAtStop && isUpToDate);
  }

  let metersToGo = shareCovered(prediction, now) * routePart.length;
  if (metersToGo < routePart.length) {
    for (const { start, end, length } of routePart.segments) {
      if (metersToGo < length) {
        const position = interpolate(start, end, metersToGo / length);
        return { position, angle: turn(state.angle, initialBearing(start, end)), isLive: true };
      }
      metersToGo -= length;
    }
  }
  return standStill(state, lastSegment.end, state.angle, isUpToDate);
}

function shareCovered({ last, future }: Prediction, now: number): number {
  if (now >= future.timestamp) return 1;
  return clamp((now - last.timestamp) / (future.timestamp - last.timestamp));
}

function turn(angle: number | undefined, bearing: number | undefined): number | undefined {
  if (angle === undefined || bearing === undefined) return bearing ?? angle;
  return interpolateWithModulo(angle, bearing, 360, angleSmoothing);
}

function standStill(state: LiveState, position: Coordinate | undefined, angle: number | undefined, isLive: boolean) {
  const isUnchanged = state.isLive === isLive && state.position === position && state.angle === angle;
  return isUnchanged ? state : { position, angle, isLive };
}
