import { distance, type Point, toCoordinate } from '../geography/plane';
import { lengthOf, pointAlong } from '../geography/polyline';
import type { Random } from '../random';
import type { StopSite } from './layNetwork';
import type { Line, TransitMode } from './line';
import type { Quay, Stop } from './stop';
import { surveyQuay } from './surveyQuay';

interface Platform {
  quay: Quay;
  at: Point;
  heading: Point;
}

/** Where a vehicle of a route halts, and how far along its way. */
export interface Halt {
  quay: Quay;
  metres: number;
}

const modesByWeight: TransitMode[] = ['Train', 'Metro', 'Tram', 'Ferry', 'Bus'];

/** Metres between the middle of the way and the platform. */
const besideWay: Record<TransitMode, number> = { Bus: 5, Tram: 4, Metro: 5, Train: 6, Ferry: 0 };

/** Trams and buses halt before the crossing or, where that is on a bridge, behind it. */
const besideCrossing: Record<TransitMode, number[]> = {
  Bus: [-52, 52, -30, 30, 0],
  Tram: [-28, 28, -14, 14, 0],
  Metro: [0],
  Train: [0],
  Ferry: [0],
};

export class StopBuilder {
  private readonly stops = new Map<StopSite, { stop: Stop; platforms: Platform[] }>();

  constructor(
    private readonly isDry: (point: Point) => boolean,
    private readonly random: Random,
  ) {}

  halt(site: StopSite, mode: TransitMode, way: readonly Point[], crossing: number): Halt {
    const total = lengthOf(way);
    for (const shift of besideCrossing[mode]) {
      const metres = Math.min(total, Math.max(0, crossing + shift));
      const { point, heading } = pointAlong(way, metres);
      const aside = besideWay[mode];
      const at = { x: point.x + heading.y * aside, y: point.y - heading.x * aside };
      if (shift === 0 || this.isDry(at)) return { metres, quay: this.quayAt(site, mode, at, heading) };
    }
    throw new Error(`No place to halt at ${site.name}`);
  }

  private quayAt(site: StopSite, mode: TransitMode, at: Point, heading: Point): Quay {
    const { stop, platforms } = this.stopAt(site);
    const known = platforms.find(
      (platform) =>
        platform.quay.mode === mode &&
        distance(platform.at, at) < 14 &&
        (mode === 'Ferry' || platform.heading.x * heading.x + platform.heading.y * heading.y > 0.5),
    );
    if (known) return known.quay;

    const quay: Quay = {
      code: `${stop.code}-${platforms.length + 1}`,
      stop,
      mode,
      coordinate: toCoordinate(at),
      street: site.street,
      location: this.random.pick([undefined, 'voor de kruising', 'na de kruising', 'bij het plein']),
      bearing: this.random.chance(0.04) ? 0 : bearingOf(heading),
      type: this.random.chance(0.03) ? 'temporary' : 'regular',
      survey: surveyQuay(mode, this.random),
    };
    platforms.push({ quay, at, heading });
    stop.quays.push(quay);
    return quay;
  }

  private stopAt(site: StopSite) {
    const known = this.stops.get(site);
    if (known) return known;
    const stop: Stop = {
      code: `LV${1001 + this.stops.size}`,
      name: site.name,
      place: site.place,
      coordinate: toCoordinate(site.at),
      modes: [],
      quays: [],
      lines: [],
      isWheelchairAccessible: 'Unknown',
      isVisuallyAccessible: this.random.pick(['Accessible', 'Accessible', 'Unknown', 'NotAccessible']),
    };
    const built = { stop, platforms: [] };
    this.stops.set(site, built);
    return built;
  }

  /** Tells every stop its lines, and numbers the platforms where there are several. */
  finish(lines: readonly Line[]): Stop[] {
    for (const line of lines) {
      const quays = line.routes.flatMap((route) => route.quays);
      for (const stop of new Set(quays.map((quay) => quay.stop))) stop.lines.push(line);
    }
    const stops = [...this.stops.values()].map(({ stop }) => stop);
    for (const stop of stops) this.complete(stop);
    return stops;
  }

  private complete(stop: Stop) {
    stop.modes = modesByWeight.filter((mode) => stop.quays.some((quay) => quay.mode === mode));
    const isStation = stop.modes[0] === 'Train' || stop.modes[0] === 'Metro';
    stop.isWheelchairAccessible = isStation
      ? 'Accessible'
      : this.random.pick(['Accessible', 'Accessible', 'NotAccessible', 'Unknown']);
    const next: Partial<Record<TransitMode, number>> = {};
    for (const quay of stop.quays) {
      const isRail = quay.mode === 'Train' || quay.mode === 'Metro';
      const number = next[quay.mode] ?? 0;
      next[quay.mode] = number + 1;
      if (isRail) quay.platform = String(number + 1);
      else if (stop.quays.length > 2 && quay.mode !== 'Ferry') quay.platform = letter(stop.quays.indexOf(quay));
    }
  }
}

function letter(index: number): string {
  return String.fromCharCode(65 + (index % 26));
}

function bearingOf(heading: Point): number {
  return Math.round((Math.atan2(heading.x, heading.y) * 180) / Math.PI + 360) % 360;
}
