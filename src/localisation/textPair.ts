export type Language = 'nl' | 'en';

/** One text in both languages, side by side for whoever translates. */
export type TextPair = readonly [nl: string, en: string];

/** The texts of one language: every pair of the table gives way to its text. */
export type TextsOf<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends TextPair ? string : TextsOf<Table[Key]>;
};

export function t(nl: string, en: string): TextPair {
  return [nl, en];
}

export function textsIn<Table extends object>(language: Language, table: Table): TextsOf<Table> {
  const texts = Object.entries(table).map(([key, value]) => [
    key,
    isTextPair(value) ? value[language === 'nl' ? 0 : 1] : textsIn(language, value),
  ]);
  return Object.fromEntries(texts);
}

function isTextPair(value: object): value is TextPair {
  return Array.isArray(value);
}
