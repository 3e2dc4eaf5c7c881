import type { ListTransform, PersistConfig } from './persistReducer';

export interface StoredRecord {
  state: object;
  /** Entries that no transform could restore, by the member that they belong to. */
  unreadable: UnreadableEntries;
  /**
   * The names of earlier records that have yet to join this one. A copy that isn't named here has joined it, or was
   * made just before a kill and is a copy of this very record.
   */
  keptAside: string[];
  /** The version that the record was written with. */
  version: number;
}

export type UnreadableEntries = Record<string, unknown[]>;

export function recordName({ key }: PersistConfig): string {
  return `persist:${key}`;
}

/** Fails on a record that this version of the app can't read. The error never quotes the record. */
export function parseRecord(text: string, config: PersistConfig): StoredRecord {
  const { _persist, ...members } = parseMembers(text);
  const { version = 0, keptAside = [] } = (_persist ?? {}) as Partial<StoredRecord>;
  if (version > config.version) throw new Error(`Written by a later version of the app (${version})`);

  const unreadable: UnreadableEntries = {};
  for (const transform of config.transforms ?? []) {
    const list = members[transform.key];
    if (Array.isArray(list)) [members[transform.key], unreadable[transform.key]] = restoreEntries(list, transform);
  }
  return { state: migrate(members, version, config), unreadable, keptAside, version };
}

export function formatRecord(
  { state, unreadable, keptAside }: Omit<StoredRecord, 'version'>,
  config: PersistConfig,
): string {
  const _persist = { version: config.version, ...(keptAside.length > 0 && { keptAside }) };
  const members: Record<string, unknown> = { ...state, _persist };
  for (const transform of config.transforms ?? []) {
    const list = members[transform.key];
    if (!Array.isArray(list)) continue;
    const entries = list.map((entry) => storeEntry(entry, transform));
    members[transform.key] = [...entries, ...(unreadable[transform.key] ?? [])];
  }
  return JSON.stringify(members);
}

function parseMembers(text: string): Record<string, unknown> {
  let members: unknown;
  try {
    members = JSON.parse(text);
  } catch {}
  if (typeof members !== 'object' || members === null) throw new Error('Not a complete record');
  return Object.fromEntries(Object.entries(members).map(([name, value]) => [name, dropEmptyEntries(value)]));
}

/** An entry without any data is stored as null, and no screen expects one. */
function dropEmptyEntries(value: unknown): unknown {
  return Array.isArray(value) ? value.filter((entry) => entry !== null) : value;
}

function restoreEntries(list: unknown[], transform: ListTransform): [unknown[], unknown[]] {
  const entries: unknown[] = [];
  const unreadable: unknown[] = [];
  for (const stored of list) {
    try {
      entries.push(transform.restore(stored));
    } catch {
      unreadable.push(stored);
    }
  }
  return [entries, unreadable];
}

/** Better an entry in an unusual form than none. */
function storeEntry(entry: unknown, transform: ListTransform): unknown {
  try {
    return transform.store(entry) ?? entry;
  } catch {
    return entry;
  }
}

function migrate(members: object, from: number, { version, migrations }: PersistConfig): object {
  let state = members;
  for (let next = from + 1; next <= version; next++) state = migrations[next]?.(state as never) ?? state;
  return state;
}
