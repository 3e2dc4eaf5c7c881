/*
 * Tests the rules that put a disruption under today or the future, match it with a search and hide
 * it by transport type. The clock stands still at noon on 2 March 2026, and the cases vary one
 * planned disruption with a tram and a ferry line.
 */
import type { ConveyanceDisruption, TransportDisruption } from '@/app/travel-information/disruption';
import {
  conveyanceDisruptionMatchesSearch,
  disruptionMatchesSearch,
  isDisruptionFuture,
  isDisruptionNow,
  shouldIncludeDisruption,
} from './disruptionRules';

/**
 * Has no end, so as it stands it belongs to neither tab; the date cases put their own dates over
 * it.
 */
const disruption: TransportDisruption = {
  key: 'works',
  title: 'Omleiding',
  description: 'De brug is open',
  planningCategory: 'Planned',
  affectedLines: [
    { transportType: 'Tram', publicName: '31' },
    { transportType: 'Ferry', publicName: 'V2' },
  ],
  startDate: '2026-03-01T09:00',
  endDate: null,
  lastUpdated: '2026-03-01T09:00',
};

beforeAll(() => jest.useFakeTimers({ now: Date.parse('2026-03-02T12:00+01:00') }));

// Whole days are compared, so an end at 08:00 today still counts at noon. 23:00 UTC is midnight of
// 3 March at +01:00, hence the future. An unreadable start gives an invalid date, for which each
// comparison is false.
test.each([
  ['ended this morning', '2026-03-01T09:00', '2026-03-02T08:00', 'today'],
  ['ended last night', '2026-03-01T09:00', '2026-03-01T23:59', 'neither'],
  ['begins tonight', '2026-03-02T23:30', '2026-03-04T01:00', 'today'],
  ['begins at midnight, told in UTC', '2026-03-02T23:00Z', null, 'future'],
  ['has begun and has no end', '2026-03-01T09:00', null, 'neither'],
  ['has no readable start', 'soon', '2026-03-04T01:00', 'neither'],
])('a disruption that %s', (_, startDate, endDate, tab) => {
  const dated = { ...disruption, startDate, endDate };
  expect([isDisruptionNow(dated), isDisruptionFuture(dated)]).toEqual([tab === 'today', tab === 'future']);
});

// The searches that miss are collected, so one list shows both sides. "TRAM 3" finds "Tram 31", as
// case is ignored and a part is enough. A single space is a real search, and is found in "Tram
// 31".
test('a search finds lines, titles and descriptions, and of an outage its short text and exits too', () => {
  const searches = ['', ' ', 'TRAM 3', 'ferry v2', 'omlei', 'brug', 'veer', 'tram 4'];
  expect(searches.filter((text) => !disruptionMatchesSearch(disruption, text))).toEqual(['veer', 'tram 4']);

  const outage: ConveyanceDisruption = {
    id: 'lift',
    title: 'Zuivelveld',
    shortText: 'Kabelbreuk',
    description: null,
    lines: [{ transportType: 'Metro', publicName: '61' }],
    exits: [{ name: 'Noord' }, { name: 'Markt' }],
    conveyance: { type: 'Elevator' },
    lastUpdated: '2026-03-01T09:00',
  };
  // "noord markt" runs across two exits, which works because their names are joined by a space.
  // "null" must miss: a missing description may not be turned into text.
  const others = ['zuivel', 'kabel', 'metro 6', 'noord markt', 'null'];
  expect(others.filter((text) => !conveyanceDisruptionMatchesSearch(outage, text))).toEqual(['null']);
});

// Without Tram the ferry line keeps the disruption visible; without both nothing does. An empty
// list of lines is hidden even with no type excluded.
test('a disruption is hidden once the types of all its lines are excluded', () => {
  expect(shouldIncludeDisruption(disruption, ['Tram'])).toBe(true);
  expect(shouldIncludeDisruption(disruption, ['Tram', 'Ferry'])).toBe(false);
  expect(shouldIncludeDisruption({ ...disruption, affectedLines: [] })).toBe(false);

  // Trains have no switch of their own. They stay while one of the four types is on, and go when
  // Metro, the last one, is excluded too.
  const ofTrains = { ...disruption, affectedLines: [{ transportType: 'Train' as const, publicName: 'Sprinter' }] };
  expect(shouldIncludeDisruption(ofTrains, ['Tram', 'Ferry', 'Bus'])).toBe(true);
  expect(shouldIncludeDisruption(ofTrains, ['Tram', 'Ferry', 'Bus', 'Metro'])).toBe(false);
});
