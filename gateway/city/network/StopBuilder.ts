import { distance, type Point, toCoordinate, toPoint } from '../geography/plane';
import { lengthOf, pointAlong } from '../geography/polyline';
import type { Random } from '../random';
import type { LinePlan, StopSite } from './layNetwork';
import type { Line, TransitMode } from './line';
import { isStation, type Quay, type Stop } from './stop';
import { surveyQuay } from './surveyQuay';

interface Platform {
  quay: Quay;
  at: Point;
  heading: Point;
  destination: string;
}

/** Where a vehicle of a route halts, and how far along its way. */
interface Halt {
  quay: Quay;
  metres: number;
}

/** One direction of a line, as far as a stop needs to know it. */
interface Course {
  way: readonly Point[];
  destination: string;
  streetAt(metres: number): string | undefined;
}

const modesByWeight: TransitMode[] = ['Train', 'Metro', 'Tram', 'Ferry', 'Bus'];

/** Metres between the middle of the way and the platform. */
const besideWay: Record<TransitMode, number> = { Bus: 9, Tram: 6, Metro: 5, Train: 6, Ferry: 0 };
/** On the quays of canals. */
const besideNarrowWay = 4;

const betweenTracks = 8;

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

  halt({ site, metres: crossing }: LinePlan['calls'][number], mode: TransitMode, course: Course): Halt {
    const { way, streetAt } = course;
    const total = lengthOf(way);
    for (const aside of [besideWay[mode], besideNarrowWay]) {
      for (const shift of besideCrossing[mode]) {
        const metres = Math.min(total, Math.max(0, crossing + shift));
        const { point, heading } = pointAlong(way, metres);
        const at = toPoint(toCoordinate({ x: point.x + heading.y * aside, y: point.y - heading.x * aside }));
        if (!this.isDry(at)) continue;
        return { metres, quay: this.quayAt(site, mode, { at, heading }, streetAt(metres), course.destination) };
      }
    }
    throw new Error(`No place to halt at ${site.name}`);
  }

  private quayAt(
    site: StopSite,
    mode: TransitMode,
    { at, heading }: Pick<Platform, 'at' | 'heading'>,
    street: string | undefined,
    destination: string,
  ): Quay {
    const { stop, platforms } = this.stopAt(site);
    const alike = platforms.filter(
      (platform) =>
        platform.quay.mode === mode &&
        distance(platform.at, at) < 10 &&
        (mode === 'Ferry' || platform.heading.x * heading.x + platform.heading.y * heading.y > 0.5),
    );
    // Trams and buses follow each other at one platform; every train has a track of its own.
    const known = alike.find((platform) => mode !== 'Train' || platform.destination === destination);
    if (known) return known.quay;

    const aside = alike.length * betweenTracks;
    const quay: Quay = {
      code: `${stop.code}-${platforms.length + 1}`,
      stop,
      mode,
      coordinate: toCoordinate({ x: at.x + heading.y * aside, y: at.y - heading.x * aside }),
      street,
      location: this.random.chance(0.75) ? `richting ${destination}` : undefined,
      bearing: this.random.chance(0.04) ? 0 : bearingOf(heading),
      type: this.random.chance(0.03) ? 'temporary' : 'regular',
      survey: surveyQuay(mode, this.random),
    };
    platforms.push({ quay, at, heading, destination });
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
    stop.isWheelchairAccessible = isStation(stop)
      ? 'Accessible'
      : this.random.pick(['Accessible', 'Accessible', 'NotAccessible', 'Unknown']);
    const isOnStreet = ({ mode }: Quay) => mode === 'Tram' || mode === 'Bus';
    for (const mode of ['Metro', 'Train']) {
      const platforms = stop.quays.filter((quay) => quay.mode === mode);
      for (const [i, quay] of platforms.entries()) quay.platform = String(i + 1);
    }
    const onStreet = stop.quays.filter(isOnStreet);
    if (onStreet.length > 2) for (const [i, quay] of onStreet.entries()) quay.platform = letter(i);
  }
}

function letter(index: number): string {
  return String.fromCharCode(65 + (index % 26));
}

function bearingOf(heading: Point): number {
  return Math.round((Math.atan2(heading.x, heading.y) * 180) / Math.PI + 360) % 360;
}
