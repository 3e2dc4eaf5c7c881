import { DateTime } from 'luxon';
import { type Entry, type Locale, valueIn } from './entry';

export interface EntryQuery {
  select?: string[];
  skip: number;
  limit: number;
  order: string[];
  locale: Locale;
  /** How many links deep entries come along. */
  include: number;
  filters: Filter[];
}

interface Filter {
  path: string;
  holds: (value: unknown) => boolean;
}

/** Tells whoever asks what is wrong with the question. */
class UnknownQuery extends Error {
  readonly statusCode = 400;
}

const conditions: Record<string, (wanted: string) => (value: unknown) => boolean> = {
  match: (wanted) => (value) => String(value).toLowerCase().includes(wanted.toLowerCase()),
  exists: (wanted) => (value) => (value !== undefined) === (wanted === 'true'),
  gte: (wanted) => (value) => moment(value) >= moment(wanted),
  lte: (wanted) => (value) => moment(value) <= moment(wanted),
};

/** A query as its schema leaves it. All other members are filters. */
export type WrittenQuery = Pick<EntryQuery, 'skip' | 'limit' | 'locale' | 'include'> & {
  select?: string;
  order?: string;
  disableCache?: string;
};

export const querySchema = {
  type: 'object',
  properties: {
    skip: { type: 'integer', minimum: 0, default: 0 },
    limit: { type: 'integer', minimum: 0, default: 100 },
    include: { type: 'integer', minimum: 0, default: 1 },
    locale: { type: 'string', enum: ['nl', 'en', '*'], default: 'nl' },
  },
  additionalProperties: { type: 'string' },
};

export function readQuery(query: WrittenQuery): EntryQuery {
  const { select, skip, limit, order, locale, include, disableCache: _, ...filters } = query;
  return {
    select: select?.split(','),
    skip,
    limit: Math.min(limit, 1000),
    order: order?.split(',') ?? [],
    locale,
    include,
    filters: Object.entries<string>(filters).map(([name, wanted]) => readFilter(name, wanted)),
  };
}

function readFilter(name: string, wanted: string): Filter {
  const [, path, condition] = /^((?:fields|sys)\.\w+)\[(\w+)\]$/.exec(name) ?? [];
  const holds = condition && Object.hasOwn(conditions, condition) && conditions[condition];
  if (!path || !holds) throw new UnknownQuery(`Unknown query member: ${name}`);
  return { path, holds: holds(wanted) };
}

export function findEntries(entries: readonly Entry[], { filters, order, locale }: EntryQuery): Entry[] {
  const language = locale === '*' ? 'nl' : locale;
  const valueAt = (entry: Entry, path: string) => {
    const [part, name] = path.split('.');
    if (part === 'fields') return valueIn(language, entry.fields[name!]);
    return name === 'updatedAt' ? entry.updatedAt : entry.id;
  };
  const found = entries.filter((entry) => filters.every(({ path, holds }) => holds(valueAt(entry, path))));
  return found.sort((a, b) => {
    for (const criterion of order) {
      const path = criterion.replace(/^-/, '');
      const difference = compare(valueAt(a, path), valueAt(b, path));
      if (difference !== 0) return path === criterion ? difference : -difference;
    }
    return 0;
  });
}

function compare(a: unknown, b: unknown): number {
  if (a === b) return 0;
  if (a === undefined || b === undefined) return a === undefined ? 1 : -1;
  return (a as string) < (b as string) ? -1 : 1;
}

function moment(value: unknown): number {
  return DateTime.fromISO(String(value)).toMillis();
}
