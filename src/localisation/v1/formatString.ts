import { fillPlaceholders, type PlaceholderValues } from '@/localisation/fillPlaceholders';

/** Fills each "{name}" of a text; an absent text stays absent. */
export function formatString<Template extends string | undefined>(
  template: Template,
  values: PlaceholderValues,
): Template extends string ? string : undefined;
export function formatString(template: string | undefined, values: PlaceholderValues): string | undefined {
  return template && fillPlaceholders(template, values, (name) => `{${name}}`);
}
