import { type Point, toCoordinate } from '../geography/plane';
import { lengthOf, partOf } from '../geography/polyline';
import type { Random } from '../random';
import type { Direction, Line, Operator, Route, TransitMode } from './line';
import { StopBuilder } from './StopBuilder';
import type { Stop } from './stop';

export interface StopSite {
  name: string;
  place: string;
  at: Point;
}

export interface LinePlan {
  operator: Operator;
  number: string;
  planningNumber: string;
  mode: TransitMode;
  colour: string;
  isNight?: boolean;
  productFormula?: Line['productFormula'];
  /** The outbound way; the inbound one is the same way back. */
  way: Point[];
  /** The name of the street at some distance along the way. */
  streetAt?: (metres: number) => string | undefined;
  /** Each site with its distance along the way, ascending. */
  calls: { site: StopSite; metres: number }[];
}

/** Turns the plans of the lines into stops with quays, and lines that call at them. */
export function layNetwork(
  plans: readonly LinePlan[],
  isDry: (point: Point) => boolean,
  random: Random,
): { stops: Stop[]; lines: Line[] } {
  const builder = new StopBuilder(isDry, random);
  const lines = plans.map((plan) => {
    const line: Line = {
      operator: plan.operator,
      number: plan.number,
      planningNumber: plan.planningNumber,
      mode: plan.mode,
      colour: plan.colour,
      isNight: plan.isNight ?? false,
      productFormula: plan.productFormula,
      routes: [],
    };
    line.routes = [layRoute(line, plan, 'Outbound', builder), layRoute(line, plan, 'Inbound', builder)];
    return line;
  });
  return { stops: builder.finish(lines), lines };
}

function layRoute(line: Line, plan: LinePlan, direction: Direction, builder: StopBuilder): Route {
  const isBack = direction === 'Inbound';
  const way = isBack ? plan.way.toReversed() : plan.way;
  const total = lengthOf(way);
  const calls = isBack
    ? plan.calls.toReversed().map(({ site, metres }) => ({ site, metres: total - metres }))
    : plan.calls;

  const destination = calls.at(-1)!.site.name;
  const streetAt = (metres: number) => plan.streetAt?.(isBack ? total - metres : metres);

  const halts = calls.map((call) => builder.halt(call, plan.mode, { way, destination, streetAt }));
  const [start, end] = [halts[0]!.metres, halts.at(-1)!.metres];
  return {
    line,
    direction,
    departure: calls[0]!.site.name,
    destination,
    quays: halts.map((halt) => halt.quay),
    shape: partOf(way, start, end).map(toCoordinate),
    distances: halts.map((halt) => halt.metres - start),
  };
}
