import type { Language } from './textPair';

const DEFAULT_LANGUAGE: Language = 'en';

export function chooseLanguage(wanted: string, available: readonly Language[]): Language {
  return available.find((language) => language === wanted) ?? DEFAULT_LANGUAGE;
}

/** The first two characters of a language tag: "nl" for "nl-BE". */
export function languageOf(tag: string): string {
  return tag.slice(0, 2);
}
