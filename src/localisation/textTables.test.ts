import type { TextTree } from './textCatalog';
import { translations } from './v1/textTable';
import { en, nl } from './v2/textTable';

describe.each([
  ['older', translations.translations],
  ['newer', { nl: nl.translations, en: en.translations }],
])('texts of the %s screens', (_, texts) => {
  const dutch = textsByPath(texts.nl);
  const english = textsByPath(texts.en);

  it('take the same values in both languages', () => {
    expect(placeholdersOf(english)).toEqual(placeholdersOf(dutch));
  });

  it('all say something', () => {
    const silent = [...dutch, ...english].filter(([, text]) => !text.trim()).map(([path]) => path);
    expect(silent).toEqual([]);
  });
});

function textsByPath(tree: TextTree, parent = ''): [path: string, text: string][] {
  return Object.entries(tree).flatMap(([key, value]) =>
    typeof value === 'string' ? [[parent + key, value]] : textsByPath(value, `${parent}${key}.`),
  );
}

function placeholdersOf(texts: [path: string, text: string][]) {
  return texts
    .map(([path, text]) => [path, [...new Set(text.match(/\{+\w+\}+/g))].sort()] as const)
    .filter(([, placeholders]) => placeholders.length > 0);
}
