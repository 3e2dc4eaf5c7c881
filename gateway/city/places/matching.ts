/** Lower case without accents and punctuation, so that names compare as people type them. */
export function simplify(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();
}

/**
 * How well a simplified name answers a simplified query, lower is better; nothing when it doesn't.
 * Every word of the query must begin a word of the name or of the town.
 */
export function rateMatch(query: string, name: string, town: string): number | undefined {
  if (name === query) return 0;
  const words = query.split(' ');
  if (words.every((word) => ` ${name} `.includes(` ${word} `))) return 1;
  if (name.startsWith(query)) return 2;
  const isInName = words.map((word) => beginsWord(name, word));
  if (isInName.every(Boolean)) return 3;
  const isFound = words.every((word, i) => isInName[i] || beginsWord(town, word));
  return isFound ? 4 : undefined;
}

function beginsWord(text: string, start: string): boolean {
  return text.startsWith(start) || text.includes(` ${start}`);
}
