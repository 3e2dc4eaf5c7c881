/** Texts by name, in groups within groups. */
export interface TextTree {
  readonly [key: string]: string | TextTree;
}

/** Every path of both. Where both have a text, that of the overlay stands; a group stands before a text. */
export function deepMerge(base: TextTree, overlay: TextTree): TextTree {
  const merged = Object.entries(overlay).map(([key, over]) => {
    const under = Object.hasOwn(base, key) ? base[key] : undefined;
    if (!isGroup(under)) return [key, over];
    return [key, isGroup(over) ? deepMerge(under, over) : under];
  });
  // Copied without being read: a built-in group is made only when someone needs it.
  const members = [base, Object.fromEntries(merged)].map((tree) => Object.getOwnPropertyDescriptors(tree));
  return Object.defineProperties({}, { ...members[0], ...members[1] });
}

/** Grows a tree from texts whose keys are paths joined with "-". A group stands before a text of the same key. */
export function growTree(texts: ReadonlyMap<string, string>): TextTree {
  const root = emptyGroup();
  for (const [key, text] of texts) {
    const groups = key.split('-');
    const name = groups.pop()!;
    let group = root;
    groups.forEach((segment, position) => {
      const value = group[segment];
      if (!value || typeof value === 'string') group[segment] = emptyGroup();
      else if (!isGroup(value)) {
        throw new Error(`unsupported type ${typeof value} at ${groups.slice(0, position + 1).join('.')}`);
      }
      group = group[segment] as GrowingGroup;
    });
    if (!isGroup(group[name])) group[name] = text;
  }
  return root as TextTree;
}

export function isGroup(value: unknown): value is TextTree {
  return typeof value === 'object' && value !== null;
}

type GrowingGroup = { [key: string]: unknown };

/** Without a prototype, a key such as "constructor" is a key like any other. */
function emptyGroup(): GrowingGroup {
  return Object.create(null);
}
