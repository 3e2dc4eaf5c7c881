type Members = Record<string, unknown>;

/**
 * Joins two states that both grew out of `base`: what either has changed stands. Lists are joined entry by entry.
 * Where both have changed the same thing, `ours` stands.
 */
export function mergeStates(base: object, theirs: object, ours: object): object {
  const [before, stored, current] = [base, theirs, ours] as [Members, Members, Members];
  const members = Object.keys({ ...stored, ...current });
  return Object.fromEntries(
    members.map((member) => [member, mergeMember(before[member], stored[member], current[member])]),
  );
}

function mergeMember(base: unknown, theirs: unknown, ours: unknown): unknown {
  if (isSame(ours, base)) return theirs;
  if (isSame(theirs, base)) return ours;
  if (Array.isArray(theirs) && Array.isArray(ours)) return mergeLists(Array.isArray(base) ? base : [], theirs, ours);
  return ours;
}

/** Their entries in their order, then those that only we have. An entry that either removed is gone, unless changed. */
function mergeLists(base: unknown[], theirs: unknown[], ours: unknown[]): unknown[] {
  const before = byIdentity(base);
  const mine = byIdentity(ours);
  const stored = byIdentity(theirs);

  const merged = theirs.flatMap((entry) => {
    const id = identityOf(entry);
    if (!mine.has(id)) return before.has(id) && isSame(entry, before.get(id)) ? [] : [entry];
    return [isSame(mine.get(id), before.get(id)) ? entry : mine.get(id)];
  });
  const added = ours.filter((entry) => {
    const id = identityOf(entry);
    return !stored.has(id) && !(before.has(id) && isSame(entry, before.get(id)));
  });
  return [...merged, ...added];
}

function byIdentity(list: unknown[]): Map<unknown, unknown> {
  return new Map(list.map((entry) => [identityOf(entry), entry]));
}

function identityOf(entry: unknown): unknown {
  const id = typeof entry === 'object' && entry !== null && 'id' in entry ? entry.id : undefined;
  return id ?? JSON.stringify(entry);
}

function isSame(one: unknown, other: unknown): boolean {
  return one === other || JSON.stringify(one) === JSON.stringify(other);
}
