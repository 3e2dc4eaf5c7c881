import { t, textsIn } from './textPair';
import { deepMerge, growTree, type TextTree } from './textTree';
import { updateTexts } from './updateTexts';

const grow = (texts: object) => growTree(new Map(Object.entries(texts)));

test.each<[string, object, TextTree]>([
  ['groups', { 'a-b': '1', 'a-c-d': '2', e: '3' }, { a: { b: '1', c: { d: '2' } }, e: '3' }],
  ['a text that others lie under', { a: '1', 'a-b': '2' }, { a: { b: '2' } }],
  ['a text that comes after those under it', { 'a-b': '2', a: '1' }, { a: { b: '2' } }],
  ['a key with a dot', { 'a-b.c': '1' }, { a: { 'b.c': '1' } }],
])('grows %s', (_, texts, tree) => expect(grow(texts)).toEqual(tree));

test('grows no tree over what is neither text nor group', () => {
  expect(() => grow({ 'a-b': 5, 'a-b-c': '1' })).toThrow('unsupported type number at a.b');
});

test('keys never reach the language’s own objects', () => {
  const tree = grow({ '__proto__-spoiled': 'yes', 'constructor-name': 'x' });
  deepMerge(deepMerge({}, tree), tree);
  expect(({} as { spoiled?: string }).spoiled).toBeUndefined();
  expect(deepMerge({}, tree).constructor).toEqual({ name: 'x' });
});

test('the CMS changes and adds texts, but never spoils one', () => {
  const builtIn = { menu: { title: 'Menu', back: 'Back', close: 'Close' }, errors: { 1: 'One' } };
  const fromCms = grow({
    'menu-title': 'More',
    'menu-back': 'menu-back',
    'menu-close-text': 'Shut',
    'errors-2': 'Two',
  });
  expect(updateTexts(builtIn, fromCms)).toEqual({
    menu: { title: 'More', back: 'Back', close: 'Close' },
    errors: { 1: 'One', 2: 'Two' },
  });
});

test('a built-in group is made only when it is read, whatever the CMS says of others', () => {
  const shop = jest.fn(() => ({ title: t('Winkel', 'Shop') }));
  const builtIn = textsIn('en', { shop, menu: () => ({ title: t('Menu', 'Menu') }) });
  const texts = updateTexts(builtIn, grow({ 'menu-title': 'More' }));
  expect(texts.menu).toEqual({ title: 'More' });
  expect(shop).not.toHaveBeenCalled();
  expect(texts.shop).toEqual({ title: 'Shop' });
});
