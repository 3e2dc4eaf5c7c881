import type { Point } from '../geography/plane';
import { nearestOn } from '../geography/polyline';
import { smooth } from '../geography/spline';
import { cityName } from '../ground/districts';
import type { CityGround } from '../ground/layGround';
import { toPoints } from '../ground/sketch';
import { WayMap } from '../ground/WayMap';
import { sailRiver } from '../ground/waters';
import { ferryLines } from './ferryLines';
import type { LinePlan, StopSite } from './layNetwork';
import { veluno } from './operators';
import { metroLines, stations, trainLines } from './railLines';
import { SitePlanner } from './SitePlanner';
import { type SurfaceLine, surfaceLines } from './surfaceLines';

const metroColours = ['#e2001a', '#0a8f4e', '#f2a900'];
const tramColours = ['#c8102e', '#00639c', '#7a3f98', '#e87722', '#00965e', '#a6192e', '#5b7f95', '#b58500'];

/** Fits every line into the city's streets, tracks and water. */
export function planLines(ground: CityGround, isDry: (point: Point) => boolean): LinePlan[] {
  const stationSites = Object.entries(stations).map(
    ([name, [x, y, town]]): StopSite => ({ name, place: town ?? cityName, at: { x, y } }),
  );
  const siteOf = new Map(stationSites.map((site) => [site.name, site]));
  const callsAt = (names: readonly string[], way: readonly Point[]) =>
    names.map((name) => ({ site: siteOf.get(name)!, metres: nearestOn(way, siteOf.get(name)!.at).metres }));

  const trains = trainLines.map((line): LinePlan => {
    const tracks = new WayMap(ground.ways, { rail: 1 });
    const way = tracks.route(line.calls.map((name) => siteOf.get(name)!.at));
    return {
      ...line,
      number: line.productFormula,
      mode: 'Train',
      colour: '#003082',
      way,
      calls: callsAt(line.calls, way),
    };
  });
  const metros = metroLines.map(({ number, calls }, i): LinePlan => {
    const way = smooth(calls.map((name) => siteOf.get(name)!.at));
    const colour = metroColours[i]!;
    return { operator: veluno, number, planningNumber: number, mode: 'Metro', colour, way, calls: callsAt(calls, way) };
  });
  return [...metros, ...planSurfaceLines(ground, isDry, stationSites), ...planFerries(), ...trains];
}

function planSurfaceLines(
  ground: CityGround,
  isDry: (point: Point) => boolean,
  stationSites: readonly StopSite[],
): LinePlan[] {
  const streets = new WayMap(ground.ways, { avenue: 1, road: 1.1 });
  const planner = new SitePlanner(ground.ways, isDry, [...stationSites]);
  const ways = surfaceLines.map(({ past }) => streets.route(toPoints(past)));
  planner.placeAlong(ways);
  return surfaceLines.map((line, i) => ({
    operator: veluno,
    number: line.number,
    planningNumber: line.planningNumber,
    mode: line.mode,
    isNight: line.isNight,
    colour: colourOf(line, i),
    way: ways[i]!,
    streetAt: planner.namerOf(ways[i]!),
    calls: planner.callsAlong(ways[i]!),
  }));
}

function colourOf({ mode, isNight }: SurfaceLine, i: number): string {
  if (mode === 'Tram') return tramColours[i % tramColours.length]!;
  return isNight ? '#1b2a49' : '#0067b1';
}

function planFerries(): LinePlan[] {
  const sites = new Map<string, StopSite>();
  return ferryLines.map(({ number, calls }, i) => {
    const { way, at } = sailRiver(calls.map(({ x, y, bank }) => ({ near: { x, y }, bank })));
    return {
      operator: veluno,
      number,
      planningNumber: String(901 + i),
      mode: 'Ferry',
      colour: '#0099a8',
      way,
      calls: calls.map(({ name }, call) => {
        const site = sites.get(name) ?? { name, place: cityName, at: at[call]! };
        sites.set(name, site);
        return { site, metres: nearestOn(way, at[call]!).metres };
      }),
    };
  });
}
