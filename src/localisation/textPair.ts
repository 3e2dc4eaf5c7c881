export type Language = 'nl' | 'en';

/** One text in both languages, side by side for whoever translates. */
type TextPair = readonly [nl: string, en: string];

/** The texts of one language: every pair of the table gives way to its text. */
type TextsOf<Table> = Table extends () => infer Group
  ? TextsOf<Group>
  : { readonly [Key in keyof Table]: Table[Key] extends TextPair ? string : TextsOf<Table[Key]> };

export function t(nl: string, en: string): TextPair {
  return [nl, en];
}

/**
 * Thousands of texts would hold the start up, so each group is made when it is first read. A group that the table
 * gives by a function doesn't even have its file run until then.
 */
export function textsIn<Table extends object>(language: Language, table: Table): TextsOf<Table> {
  const texts = {};
  for (const [key, value] of Object.entries(table)) {
    Object.defineProperty(texts, key, {
      enumerable: true,
      ...(isTextPair(value) ? { value: value[language === 'nl' ? 0 : 1] } : { get: groupIn(language, value) }),
    });
  }
  return texts as TextsOf<Table>;
}

function groupIn(language: Language, group: object | (() => object)): () => object {
  let texts: object | undefined;
  return () => {
    texts ??= textsIn<object>(language, typeof group === 'function' ? group() : group);
    return texts;
  };
}

function isTextPair(value: object): value is TextPair {
  return Array.isArray(value);
}
