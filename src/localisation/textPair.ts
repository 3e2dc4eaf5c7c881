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

/** Thousands of texts would hold the start up, so each group is made when it is first read. */
export function textsIn<Table extends object>(language: Language, table: Table): TextsOf<Table> {
  const texts = {};
  for (const [key, value] of Object.entries(table)) {
    if (isTextPair(value)) define(texts, key, value[language === 'nl' ? 0 : 1]);
    else {
      Object.defineProperty(texts, key, {
        enumerable: true,
        configurable: true,
        get: () => define(texts, key, textsIn(language, value)),
      });
    }
  }
  return texts as TextsOf<Table>;
}

function define<Value>(texts: object, key: string, value: Value): Value {
  Object.defineProperty(texts, key, { enumerable: true, value });
  return value;
}

function isTextPair(value: object): value is TextPair {
  return Array.isArray(value);
}
