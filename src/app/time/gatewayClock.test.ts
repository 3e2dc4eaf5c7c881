import { findDifference } from './gatewayClock';

const minute = 60_000;
const noon = Date.parse('2026-03-02T12:00:00Z');

test.each([
  ['a phone that is right', 0, { phone: 0 }, 0],
  ['a phone that is a few seconds off', 0, { phone: 8_000 }, 0],
  ['a phone ten minutes fast', 0, { phone: 10 * minute }, -10 * minute],
  ['a phone ten minutes slow', 0, { phone: -10 * minute }, 10 * minute],
  ['the same difference once more', -10 * minute, { phone: 10 * minute }, -10 * minute],
  ['an answer that was long under way', -10 * minute, { phone: 10 * minute, wait: 14_000 }, -10 * minute],
  ['a phone that has been put right', -10 * minute, { phone: 0 }, 0],
])('%s', (_, known, { phone, wait = 0 }: { phone: number; wait?: number }, expected) => {
  const askedAt = noon + phone;
  const found = findDifference(known, { date: noon, askedAt, answeredAt: askedAt + wait });
  expect(Math.abs(found - expected)).toBeLessThan(1000);
});
