/** Puts the replacement in as it stands, also where it holds "$&" and the like. */
export function replaceAll(text: string, search: string, replacement: string): string {
  return text.replaceAll(search, () => replacement);
}

export function capitalizeFirstLetter(text: string | undefined): string {
  return text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
}

export function getQuantityString(texts: { singular: string; plural: string }, count: number): string {
  return count === 1 ? texts.singular : texts.plural;
}

export function getStringOrUndefined(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined;
}
