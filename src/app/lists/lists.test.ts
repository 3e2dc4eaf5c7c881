import { groupBy, onlyUnique, onlyUniqueOrEmptyProp, onlyUniqueProp } from './lists';

const elements = [
  { id: 1, line: 'b' },
  { id: 2, line: 'a' },
  { id: 3, line: 'b' },
  { id: 4, line: undefined },
  { id: 5, line: undefined },
];
const ids = (list: { id: number }[]) => list.map(({ id }) => id);

test('keeps the first of equal elements', () => {
  expect([2, 1, 2, '2'].filter(onlyUnique)).toEqual([2, 1, '2']);
  expect(ids(elements.filter(onlyUniqueProp(({ line }) => line)))).toEqual([1, 2, 4]);
  expect(ids(elements.filter(onlyUniqueOrEmptyProp(({ line }) => line)))).toEqual([1, 2, 4, 5]);
});

test('groups in the order of first appearance, whatever the key is called', () => {
  const groups = groupBy(elements, ({ line }) => line ?? 'constructor');
  expect(Object.entries(groups).map(([key, group]) => [key, ids(group)])).toEqual([
    ['b', [1, 3]],
    ['a', [2]],
    ['constructor', [4, 5]],
  ]);
});
