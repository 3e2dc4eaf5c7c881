import type { DisruptionLanguage, PlanningCategory } from '@/app/travel-information/disruption';
import type { City } from '../city';
import type { Line } from '../network/line';
import { veluno } from '../network/operators';
import { createRandom, type Random } from '../random';
import type { Calendar, ServiceDay } from '../timetable/Calendar';
import { type DisruptionText, generalNotices, incidentTexts, worksTexts } from './disruptionTexts';

/** Something that goes otherwise than the timetable says. Moments are milliseconds since the epoch. */
export interface Disruption {
  key: string;
  category: PlanningCategory;
  lines: Line[];
  start: number;
  end: number | null;
  updated: number;
  /** How much later the vehicles of its lines run, in seconds. */
  delay: number;
  /** Share of the trips that don't run, from 0 to 1. */
  cancelled: number;
  texts: Record<DisruptionLanguage, DisruptionText>;
}

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/** Hours at which something usually goes wrong somewhere in the city. */
const incidentHours = [6.4, 7.6, 9.2, 11.4, 13.5, 15.6, 17.1, 19.2, 21.3];
const weeksAhead = 8;
const longestWorksInWeeks = 3;

/** What disturbs the city's lines, by date alone: incidents of the day and works announced weeks before. */
export class Disruptions {
  private readonly incidents = new Map<string, Disruption[]>();
  /** By week since the epoch: those that begin in it, and all that matter in it. */
  private readonly works = new Map<number, Disruption[]>();
  private readonly worksNear = new Map<number, Disruption[]>();

  constructor(
    private readonly city: City,
    private readonly calendar: Calendar,
  ) {}

  /** Those that can be known at the moment: the newest incidents first, then works by start. */
  known(now: number): Disruption[] {
    const incidents = this.incidentsOf(this.calendar.dayAt(now))
      .filter(({ start, end }) => start <= now && end! > now - hour)
      .sort((a, b) => b.start - a.start);
    const works = this.worksAround(now)
      .filter(({ start, end }) => start < now + weeksAhead * 7 * day && (end ?? now) >= now)
      .sort((a, b) => a.start - b.start)
      .map((each) => (each.start < now + day ? withKnownEnd(each) : each));
    return [...incidents, ...works].map((each) => asToldAt(each, now));
  }

  /** Those of one line between two moments, as far as they can be known now. */
  during(line: Line, from: number, until: number, now: number): Disruption[] {
    const incidents = this.incidentsOf(this.calendar.dayAt(from)).filter(({ start }) => start <= now);
    return [...incidents, ...this.worksAround(from)]
      .filter(({ lines, start, end }) => lines.includes(line) && start <= until && (end ?? until) >= from)
      .map((each) => asToldAt(each, now));
  }

  private incidentsOf(serviceDay: ServiceDay): Disruption[] {
    let known = this.incidents.get(serviceDay.date);
    if (!known) {
      const random = createRandom(`${serviceDay.date}/incidents`);
      known = incidentHours.map((usual, i) => this.makeIncident(serviceDay, usual, i, random));
      this.incidents.set(serviceDay.date, known);
    }
    return known;
  }

  private makeIncident(
    { date, start: midnight }: ServiceDay,
    usual: number,
    index: number,
    random: Random,
  ): Disruption {
    const line = random.pick(this.city.lines.filter(({ isNight }) => !isNight));
    const start = midnight + Math.round((usual + random.between(-0.6, 0.6)) * 60) * minute;
    const text = random.pick(incidentTexts.filter(({ modes }) => !modes || modes.includes(line.mode)));
    return {
      key: `incident-${date}-${index + 1}`,
      category: 'Unexpected',
      lines: [line],
      start,
      end: start + random.whole(7, 36) * 5 * minute,
      updated: start + random.whole(1, 6) * minute,
      delay: random.whole(2, 8) * 60,
      cancelled: random.chance(0.4) ? random.between(0.1, 0.3) : 0,
      texts: text.write(line, random.pick(line.routes[0]!.quays).stop.name),
    };
  }

  private worksAround(moment: number): Disruption[] {
    const week = Math.floor(moment / (7 * day));
    let known = this.worksNear.get(week);
    if (!known) {
      const weeks = Array.from(
        { length: longestWorksInWeeks + weeksAhead + 2 },
        (_, i) => week - longestWorksInWeeks + i,
      );
      known = weeks.flatMap((each) => this.worksOf(each));
      this.worksNear.set(week, known);
    }
    return known;
  }

  private worksOf(week: number): Disruption[] {
    let known = this.works.get(week);
    if (!known) {
      const random = createRandom(`${week}/works`);
      known = [0, 1].map((index) => this.makeWorks(week, index, random));
      if (week % 3 === 0) known.push(this.makeNotice(week, random));
      this.works.set(week, known);
    }
    return known;
  }

  private makeWorks(week: number, index: number, random: Random): Disruption {
    const line = random.pick(this.city.lines.filter(({ operator, isNight }) => operator === veluno && !isNight));
    const text = random.pick(worksTexts.filter(({ modes }) => !modes || modes.includes(line.mode)));
    const start = this.morningOf(week * 7 + random.whole(0, 6), 5);
    const isOpenEnded = random.chance(0.06);
    return {
      key: `works-${week}-${index + 1}`,
      category: 'Planned',
      lines: [line],
      start,
      end: isOpenEnded ? null : this.morningOf(week * 7 + random.whole(8, 7 * longestWorksInWeeks - 1), 1),
      updated: start - random.whole(10, 30) * day + random.whole(0, 500) * minute,
      delay: random.whole(20, 60),
      cancelled: 0,
      texts: text.write(line, random.pick(line.routes[0]!.quays).stop.name),
    };
  }

  /** News for all travellers, which names no line. */
  private makeNotice(week: number, random: Random): Disruption {
    const start = this.morningOf(week * 7 + 3, 6);
    return {
      key: `notice-${week}`,
      category: 'Planned',
      lines: [],
      start,
      end: start + 14 * day,
      updated: start - 20 * day,
      delay: 0,
      cancelled: 0,
      texts: random.pick(generalNotices),
    };
  }

  private morningOf(dayNumber: number, hours: number): number {
    const date = new Date(dayNumber * day).toISOString().slice(0, 10);
    return this.calendar.dayOf(date).start + hours * hour;
  }
}

/** Until its update has come, an incident dates from its start, and works from their announcement. */
function asToldAt(disruption: Disruption, now: number): Disruption {
  const { category, start, updated } = disruption;
  if (updated <= now) return disruption;
  const firstTold = category === 'Planned' ? start - weeksAhead * 7 * day : start;
  return { ...disruption, updated: Math.min(firstTold, now) };
}

/** Open-ended works get their end on the eve of their start. Without one, the app would not list them as current. */
function withKnownEnd(works: Disruption): Disruption {
  const week = Math.floor(works.start / (7 * day));
  return { ...works, end: works.end ?? (week + longestWorksInWeeks + 1) * 7 * day };
}
