import type { City } from '../city';
import type { Route } from '../network/line';
import { changeTimeAlong, changeTimeAt } from './changing';

/**
 * Where routes call and where one can change, in flat arrays. The mirrored graph runs every route backwards, so that
 * one search serves both "when do I arrive" and "when must I leave".
 */
export interface RouteGraph {
  stopCount: number;
  /** The calls of route r are those from `firstCall[r]` up to `firstCall[r + 1]`. */
  firstCall: Int32Array;
  callStop: Int32Array;
  /** The routes that serve stop s, from `firstServing[s]` on, with the call at which they do. */
  firstServing: Int32Array;
  servingRoute: Int32Array;
  servingCall: Int32Array;
  /** The changes from stop s, from `firstChange[s]` on: to which stop, and how long it takes. */
  firstChange: Int32Array;
  changeStop: Int32Array;
  changeMinutes: Int32Array;
}

export function buildRouteGraph(city: City, routes: readonly Route[], isMirrored: boolean): RouteGraph {
  const indexOf = new Map(city.stops.map((stop, index) => [stop, index]));
  const callsOf = routes.map(({ quays }) => {
    const stops = quays.map(({ stop }) => indexOf.get(stop)!);
    return isMirrored ? stops.reverse() : stops;
  });

  const serving: [route: number, call: number][][] = city.stops.map(() => []);
  callsOf.forEach((stops, route) => {
    // Nobody boards at the last stop.
    for (let call = 0; call < stops.length - 1; call++) serving[stops[call]!]!.push([route, call]);
  });

  const changes: [stop: number, minutes: number][][] = city.stops.map((stop, index) => [[index, changeTimeAt(stop)]]);
  for (const path of city.footPaths) {
    changes[indexOf.get(path.from)!]!.push([indexOf.get(path.to)!, changeTimeAlong(path)]);
  }

  return {
    stopCount: city.stops.length,
    firstCall: starts(callsOf),
    callStop: Int32Array.from(callsOf.flat()),
    firstServing: starts(serving),
    servingRoute: Int32Array.from(serving.flat(), ([route]) => route),
    servingCall: Int32Array.from(serving.flat(), ([, call]) => call),
    firstChange: starts(changes),
    changeStop: Int32Array.from(changes.flat(), ([stop]) => stop),
    changeMinutes: Int32Array.from(changes.flat(), ([, minutes]) => minutes),
  };
}

function starts(lists: readonly unknown[][]): Int32Array {
  const result = new Int32Array(lists.length + 1);
  lists.forEach((list, index) => {
    result[index + 1] = result[index]! + list.length;
  });
  return result;
}
