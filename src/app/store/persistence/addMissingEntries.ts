import { entryId, type IdFields } from './entryId';

/** A `takeInKeptAside` that leaves the present state as it is, and adds to each of its lists the entries that it lacks. */
export function addMissingEntries(present: object, keptAside: object, idFields: IdFields = {}): object {
  const state: Record<string, unknown> = { ...present };
  for (const [member, entries] of Object.entries(keptAside)) {
    const list = state[member] ?? [];
    if (!Array.isArray(list) || !Array.isArray(entries)) continue;
    const known = new Set(list.map((entry) => entryId(entry, idFields[member])));
    state[member] = [...list, ...entries.filter((entry) => !known.has(entryId(entry, idFields[member])))];
  }
  return state;
}
