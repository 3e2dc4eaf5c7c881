export type NotEmptyArray<T> = readonly [T, ...T[]];

type KeyOf<T> = (element: T) => unknown;
type FilterStep<T> = (element: T, index: number, list: readonly T[]) => boolean;

export function notEmpty<T>(value: T): value is NonNullable<T> {
  return value !== undefined && value !== null;
}

export function isNotEmptyArray<T>(list: readonly T[] | null | undefined): list is NotEmptyArray<T> {
  return isArrayWithElements(list);
}

function isArrayWithElements(value: unknown): value is NotEmptyArray<unknown> {
  return Array.isArray(value) && value.length > 0;
}

export function hasField<R extends object>(name: PropertyKey, record: R): name is keyof R {
  return Object.hasOwn(record, name);
}

export function onlyUnique<T>(element: T, index: number, list: readonly T[]): boolean {
  return list.indexOf(element) === index;
}

export function onlyUniqueProp<T>(keyOf: KeyOf<T>): FilterStep<T> {
  return (element, index, list) => {
    const key = keyOf(element);
    return list.findIndex((other) => keyOf(other) === key) === index;
  };
}

export function onlyUniqueOrEmptyProp<T>(keyOf: KeyOf<T>): FilterStep<T> {
  const isFirst = onlyUniqueProp(keyOf);
  return (element, index, list) => !notEmpty(keyOf(element)) || isFirst(element, index, list);
}

export function groupBy<T, K extends PropertyKey>(list: readonly T[], keyOf: (element: T) => K): Record<K, T[]> {
  // Without a prototype, a key such as "constructor" is a key like any other.
  const groups: Record<PropertyKey, T[]> = Object.create(null);
  for (const element of list) {
    const key = keyOf(element);
    groups[key] = [...(groups[key] ?? []), element];
  }
  return groups;
}

/** Slices of the given size; the last one may be shorter. */
export function chunkArray<T>(list: readonly T[], size: number): T[][] {
  return Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );
}
