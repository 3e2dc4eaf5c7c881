/** Tells whether a value that came from outside looks as expected. */
export type Shape = (value: unknown) => boolean;

export const text: Shape = (value) => typeof value === 'string';

export function listOf(entry: Shape): Shape {
  return (value) => Array.isArray(value) && value.every(entry);
}

export function record(members: Record<string, Shape> = {}): Shape {
  return (value) =>
    typeof value === 'object' &&
    value !== null &&
    !Array.isArray(value) &&
    Object.entries(members).every(([name, shape]) => shape((value as Record<string, unknown>)[name]));
}
