import { distance, type Point, toCoordinate } from '../geography/plane';
import { measure, pointAlong } from '../geography/polyline';
import type { Random } from '../random';
import type { Direction, Line, Operator, Route, TransitMode } from './line';
import type { Quay, Stop } from './stop';
import { surveyQuay } from './surveyQuay';

export interface StopSite {
  name: string;
  place: string;
  at: Point;
  street?: string;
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
  /** Each site with its distance along the way, ascending. */
  calls: { site: StopSite; metres: number }[];
}

interface QuayInUse {
  quay: Quay;
  at: Point;
  heading: Point;
}

const modesByWeight: TransitMode[] = ['Train', 'Metro', 'Tram', 'Ferry', 'Bus'];

/** Metres between the middle of the way and the edge of the platform. */
const platformOffset: Record<TransitMode, number> = { Bus: 6, Tram: 5, Metro: 4, Train: 5, Ferry: 0 };

/** Turns the plans of the lines into stops with quays, and lines that call at them. */
export function layNetwork(plans: readonly LinePlan[], random: Random): { stops: Stop[]; lines: Line[] } {
  const stops = new Map<StopSite, Stop>();
  const quaysOf = new Map<Stop, QuayInUse[]>();

  function stopAt(site: StopSite): Stop {
    let stop = stops.get(site);
    if (!stop) {
      stop = {
        code: `LV${1001 + stops.size}`,
        name: site.name,
        place: site.place,
        coordinate: toCoordinate(site.at),
        modes: [],
        quays: [],
        lines: [],
        isWheelchairAccessible: 'Unknown',
        isVisuallyAccessible: random.pick(['Accessible', 'Accessible', 'Unknown', 'NotAccessible']),
      };
      stops.set(site, stop);
      quaysOf.set(stop, []);
    }
    return stop;
  }

  function quayAt(site: StopSite, mode: TransitMode, middle: Point, heading: Point): Quay {
    const stop = stopAt(site);
    const inUse = quaysOf.get(stop)!;
    const offset = platformOffset[mode];
    const at = { x: middle.x + heading.y * offset, y: middle.y - heading.x * offset };
    const known = inUse.find(
      (other) =>
        other.quay.mode === mode &&
        distance(other.at, at) < 40 &&
        (mode === 'Ferry' || other.heading.x * heading.x + other.heading.y * heading.y > 0.5),
    );
    if (known) return known.quay;

    const quay: Quay = {
      code: `${stop.code}-${inUse.length + 1}`,
      stop,
      mode,
      coordinate: toCoordinate(at),
      street: site.street,
      bearing: Math.round((Math.atan2(heading.x, heading.y) * 180) / Math.PI + 360) % 360,
      type: 'regular',
      survey: surveyQuay(mode, random),
    };
    inUse.push({ quay, at, heading });
    stop.quays.push(quay);
    return quay;
  }

  function layRoute(line: Line, plan: LinePlan, direction: Direction): Route {
    const isBack = direction === 'Inbound';
    const way = isBack ? plan.way.toReversed() : plan.way;
    const total = measure(way).at(-1)!;
    const calls = isBack
      ? plan.calls.toReversed().map(({ site, metres }) => ({ site, metres: total - metres }))
      : plan.calls;
    return {
      line,
      direction,
      departure: calls[0]!.site.name,
      destination: calls.at(-1)!.site.name,
      quays: calls.map(({ site, metres }) => {
        const { point, heading } = pointAlong(way, metres);
        return quayAt(site, plan.mode, point, heading);
      }),
      shape: way.map(toCoordinate),
      distances: calls.map(({ metres }) => metres),
    };
  }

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
    line.routes = [layRoute(line, plan, 'Outbound'), layRoute(line, plan, 'Inbound')];
    for (const stop of new Set(line.routes.flatMap((route) => route.quays.map((quay) => quay.stop)))) {
      stop.lines.push(line);
    }
    return line;
  });

  for (const stop of stops.values()) finish(stop, random);
  return { stops: [...stops.values()], lines };
}

function finish(stop: Stop, random: Random) {
  stop.modes = modesByWeight.filter((mode) => stop.lines.some((line) => line.mode === mode));
  const isStation = stop.modes[0] === 'Train' || stop.modes[0] === 'Metro';
  stop.isWheelchairAccessible = isStation
    ? 'Accessible'
    : random.pick(['Accessible', 'Accessible', 'NotAccessible', 'Unknown']);
  if (stop.quays.length < 3 && !isStation) return;
  stop.quays.forEach((quay, i) => {
    quay.platform = isStation ? String(i + 1) : String.fromCharCode(65 + i);
  });
}
