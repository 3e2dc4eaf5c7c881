import { fillPlaceholders, type PlaceholderValues } from '@/localisation/fillPlaceholders';

/** Fills each "{{name}}" of a text. */
export function formatString(template: string | undefined, values: PlaceholderValues): string {
  return fillPlaceholders(template ?? '', values, (name) => `{{${name}}}`);
}
