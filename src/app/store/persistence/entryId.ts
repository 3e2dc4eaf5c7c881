/** By the member of the state that holds a list: the field that tells its entries apart, where that isn't `id`. */
export type IdFields = Readonly<Record<string, string>>;

/** An entry without the field is known by all that it holds. */
export function entryId(entry: unknown, field = 'id'): unknown {
  return (entry as Record<string, unknown> | null | undefined)?.[field] ?? JSON.stringify(entry);
}
