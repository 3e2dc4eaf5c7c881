import { replaceAll } from '@/app/formatting/texts';

export type PlaceholderValues = Readonly<Record<string, string | number | null | undefined>>;

/** Fills the placeholders in the order of the values, so a value may hold the placeholder of a later one. */
export function fillPlaceholders(
  template: string,
  values: PlaceholderValues,
  placeholderOf: (name: string) => string,
): string {
  return Object.entries(values).reduce(
    (text, [name, value]) => replaceAll(text, placeholderOf(name), String(value ?? '')),
    template,
  );
}
