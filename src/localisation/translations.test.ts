import { translations as older } from './v1/textTable';
import * as newer from './v2/textTable';

const tables = [
  ['older', older.translations],
  ['newer', { nl: newer.nl.translations, en: newer.en.translations }],
] as const;

describe.each(tables)('the texts of the %s screens', (_, { nl, en }) => {
  const dutch = textsByPath(nl);
  const english = textsByPath(en);

  test('have the same placeholders in both languages', () => {
    const differing = Object.keys(dutch).filter(
      (path) => placeholdersOf(dutch[path]!).join() !== placeholdersOf(english[path]!).join(),
    );
    expect(differing).toEqual([]);
  });

  test('are all written', () => {
    const empty = [dutch, english].flatMap((texts) => Object.keys(texts).filter((path) => !texts[path]!.trim()));
    expect(empty).toEqual([]);
  });
});

function textsByPath(tree: object): Record<string, string> {
  const entries = Object.entries(tree).flatMap(([key, value]) =>
    typeof value === 'string'
      ? [[key, value]]
      : Object.entries(textsByPath(value)).map(([path, text]) => [`${key}.${path}`, text]),
  );
  return Object.fromEntries(entries);
}

function placeholdersOf(text: string) {
  return (text.match(/\{+\w+\}+|\bVALUE\b/g) ?? []).sort();
}
