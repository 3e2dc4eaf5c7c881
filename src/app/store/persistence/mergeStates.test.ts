import { mergeStates } from './mergeStates';

const rules = { initial: { cards: [], linesByStop: {}, account: undefined }, idFields: { cards: 'xBot' } };

test.each([
  [
    'a list by the field that tells its entries apart',
    { cards: [{ xBot: 'a', name: 'Work' }] },
    { cards: [{ xBot: 'a', name: 'Theirs' }, { xBot: 'b' }] },
    { cards: [{ xBot: 'a', name: 'Ours' }] },
    { cards: [{ xBot: 'a', name: 'Ours' }, { xBot: 'b' }] },
  ],
  [
    'a table key by key',
    { linesByStop: { a: 1, b: 2 } },
    { linesByStop: { a: 1, b: 2, c: 3 } },
    { linesByStop: { b: 4 } },
    { linesByStop: { b: 4, c: 3 } },
  ],
  [
    'an account as one whole',
    { account: { name: 'Ada', token: '1' } },
    { account: { name: 'Bo', token: '2' } },
    { account: { name: 'Ada', token: '3' } },
    { account: { name: 'Ada', token: '3' } },
  ],
])('two changes are joined: %s', (_, base, theirs, ours, merged) => {
  expect(mergeStates(base, theirs, ours, rules)).toEqual(merged);
});
