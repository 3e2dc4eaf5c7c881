/** Lower case without accents and punctuation, so that names compare as people type them. */
export function simplify(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();
}

/** What a place is found by, all simplified. */
export interface Searchable {
  name: string;
  /** Its kind, and its name in other words. */
  searchWords: string;
  town: string;
}

/**
 * How well a place answers a simplified query, lower is better; nothing when it doesn't.
 * Every word of the query must begin a word of the name, the search words or the town.
 */
export function rateMatch(query: string, { name, searchWords, town }: Searchable): number | undefined {
  const words = query.split(' ');
  const isBegun = (word: string) => beginsWord(name, word) || beginsWord(searchWords, word);
  if (!words.every((word) => isBegun(word) || beginsWord(town, word))) return undefined;

  if (name === query) return 0;
  if (words.every((word) => hasWord(name, word))) return 1;
  if (words.every((word) => hasWord(name, word) || hasWord(searchWords, word))) return 2;
  if (name.startsWith(query)) return 3;
  if (words.every((word) => beginsWord(name, word))) return 4;
  return words.every(isBegun) ? 5 : 6;
}

function hasWord(text: string, word: string): boolean {
  return ` ${text} `.includes(` ${word} `);
}

function beginsWord(text: string, start: string): boolean {
  return text.startsWith(start) || text.includes(` ${start}`);
}
