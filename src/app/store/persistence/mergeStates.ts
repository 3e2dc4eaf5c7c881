import { entryId, type IdFields } from './entryId';

type Members = Record<string, unknown>;

interface Rules {
  initial: object;
  idFields?: IdFields;
}

/**
 * Makes the change from `base` to `ours` in `theirs`. Lists are joined entry by entry, and records that the initial
 * state has too member by member; any other value, such as an account, is one whole. Where both have changed the same
 * thing, `ours` stands.
 */
export function mergeStates(base: object, theirs: object, ours: object, { initial, idFields }: Rules): object {
  const merged: Members = { ...theirs };
  for (const member of Object.keys({ ...base, ...ours })) {
    const [first, before, stored, after] = [initial, base, theirs, ours].map((state) => (state as Members)[member]);
    if (isSame(after, before)) continue;

    if (after === undefined) {
      delete merged[member];
    } else if (Array.isArray(stored) && Array.isArray(after) && !isSame(stored, before)) {
      merged[member] = mergeLists(Array.isArray(before) ? before : [], stored, after, idFields?.[member]);
    } else if (isRecord(first) && isRecord(before) && isRecord(stored) && isRecord(after)) {
      merged[member] = mergeStates(before, stored, after, { initial: first, idFields });
    } else {
      merged[member] = after;
    }
  }
  return merged;
}

/** Their entries in their order, then those that only we have. An entry that either removed is gone, unless changed. */
function mergeLists(base: unknown[], theirs: unknown[], ours: unknown[], idField?: string): unknown[] {
  const idOf = (entry: unknown) => entryId(entry, idField);
  const byId = (list: unknown[]) => new Map(list.map((entry) => [idOf(entry), entry]));
  const [before, stored, mine] = [byId(base), byId(theirs), byId(ours)];
  const isUnchanged = (entry: unknown) => isSame(entry, before.get(idOf(entry)));

  const merged = theirs.flatMap((entry) => {
    const own = mine.get(idOf(entry));
    if (own === undefined) return isUnchanged(entry) ? [] : [entry];
    return [isUnchanged(own) ? entry : own];
  });
  const added = ours.filter((entry) => !stored.has(idOf(entry)) && !isUnchanged(entry));
  return [...merged, ...added];
}

function isRecord(value: unknown): value is Members {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}

function isSame(one: unknown, other: unknown): boolean {
  return one === other || JSON.stringify(one) === JSON.stringify(other);
}
