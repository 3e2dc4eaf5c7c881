/** The known word that a provider means, in whatever letter case it writes. */
export function findSpelling<Word extends string>(text: string, words: readonly Word[]): Word | undefined {
  return words.find((word) => word.toLowerCase() === text.toLowerCase());
}

export function requireSpelling<Word extends string>(text: string, words: readonly Word[], kind: string): Word {
  const word = findSpelling(text, words);
  if (!word) throw new Error(`could not map string ${text} to ${kind}`);
  return word;
}
