/*
 * Checks the way from raw CMS answers to domain objects through EventLocationsService, with the
 * CMS client replaced by a stub. Small builders make entries that refer to each other by id, and
 * serviceOf wraps them into answers. The log is silenced by a shared spy that is cleared before
 * each test, so a test can count the errors of its own run.
 */
import { DateTime } from 'luxon';
import type { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Log } from '@/app/log/Log';
import { DateRange } from '@/app/time/DateRange';
import { selectLanguage } from '@/localisation/selectLanguage';
import { EventLocationsService } from './EventLocationsService';
import type { EventLocationDto } from './eventDtos';
import { getInitialActiveFilters } from './eventFilter';

const link = (id: string) => ({ sys: { id } });
/**
 * The content type has the shape of a link too, and the service picks included entries by its id.
 */
const entry = (type: string, id: string, fields: object) => ({ sys: { id, contentType: link(type) }, fields });
const page = (id: string, fields = {}) => entry('locationsEventPage', id, { title: id, ...fields });
const music = entry('locationsEventFilter', 'music', { name: 'Music' });
/**
 * Complete but without times, and on the page 'fair', unless the fields say otherwise. An explicit
 * undefined takes a default away.
 */
const item = (title: string, fields: EventLocationDto = {}) =>
  entry('event-location-v2', title, {
    title,
    locationsEventPage: link('fair'),
    location: { lat: 1, lon: 2 },
    ...fields,
  });
const evening = (day: string) => ({ startDateTime: `${day}T20:00`, endDateTime: `${day}T22:00` });

/** Each item comes in an answer of its own, with the same included entries. */
function serviceOf(items: object[], Entry: object[]) {
  return new EventLocationsService({
    // The pages and filters come again with each item, so the service has to join the answers and
    // drop the duplicates.
    getAllEntityPages: async () => items.map((one) => ({ items: [one], includes: { Entry } })),
    // The filter categories are asked for through this method, which gives everything in one
    // answer.
    getEntities: async () => ({ items, includes: { Entry } }),
  } as unknown as ContentfulAPI);
}

async function locationsOf(items: object[], fair = page('fair')) {
  return (await serviceOf(items, [fair, music]).getLocationsEventPage())?.eventLocations ?? [];
}

const logError = jest.spyOn(Log, 'error').mockImplementation(() => {});
beforeEach(() => {
  // Expected titles such as 'Mar 28' depend on the language.
  selectLanguage('en');
  logError.mockClear();
});

test('a daily item keeps its time of day when the clocks go forward, with a tag for each day', async () => {
  // Central European clocks go forward on 29 March 2026. In such a zone, adding 24 hours instead
  // of a calendar day would move 20:00 to 21:00. The capital in 'Daily' must not matter, and the
  // copy on the 30th shows that the last day counts in full. The draft is linked to no page and
  // stays out.
  const daily = { ...evening('2026-03-28'), repeat: 'Daily', repeatUntil: '2026-03-30', filters: [link('music')] };
  const copies = await locationsOf([item('Choir', daily), item('Draft', { locationsEventPage: undefined })]);
  expect(
    copies.map(({ timeRange, filters }) => [
      timeRange?.start.hour,
      timeRange?.end.hour,
      ...filters.map(({ title }) => title),
    ]),
  ).toEqual([
    [20, 22, 'Music', 'Mar 28'],
    [20, 22, 'Music', 'Mar 29'],
    [20, 22, 'Music', 'Mar 30'],
  ]);
});

// Ten years of days stop at the limit of 365. Without a last day, or with another word than daily,
// the item stays single.
test.each([
  [{ repeat: 'daily', repeatUntil: '2036-06-01' }, 365],
  [{ repeat: 'daily' }, 1],
  [{ repeat: 'none', repeatUntil: '2026-06-09' }, 1],
])('%j gives %i records', async (repetition, count) => {
  expect(await locationsOf([item('Choir', { ...evening('2026-06-01'), ...repetition })])).toHaveLength(count);
});

test('locations within the days of the event stand by start and title, those without times last', async () => {
  // 'Desk' has a start but no end, so it counts as having no times and the dates of the page don't
  // remove it. 'Last night' starts at 20:00 on the last day, which must still be within the range.
  const items = [
    item('Desk', { startDateTime: '2026-06-01T08:00' }),
    item('Zither', evening('2026-06-01')),
    item('Last night', evening('2026-06-03')),
    item('accordion', evening('2026-06-01')),
    item('Too late', evening('2026-06-04')),
  ];
  const locations = await locationsOf(items, page('fair', { startDate: '2026-06-01', endDate: '2026-06-03' }));
  // A plain comparison of character codes would put 'Zither' before 'accordion'.
  expect(locations.map(({ title }) => title)).toEqual(['accordion', 'Zither', 'Last night', 'Desk']);
});

// Each fault overrides one or two fields of an otherwise valid evening. The unreadable dates must
// reach their own message instead of the one about order.
test.each<[EventLocationDto, string]>([
  [{ endDateTime: '2026-06-01T19:00' }, 'end time may not be before start time'],
  [{ endDateTime: 'late' }, 'invalid start or end time'],
  [{ repeat: 'daily', repeatUntil: '2026-05-31' }, 'repeat until may not be before start time'],
  [{ repeat: 'daily', repeatUntil: 'summer' }, 'invalid repeatUntil date'],
  [{ location: undefined }, 'title or location property is absent'],
])('an item with %j hides only itself', async (fault, reason) => {
  const locations = await locationsOf([item('Broken', { ...evening('2026-06-01'), ...fault }), item('Desk')]);
  expect(locations.map(({ title }) => title)).toEqual(['Desk']);
  // The spy's first call is a list of arguments, and toContain needs one of them to equal this
  // text in full.
  expect(logError.mock.calls[0]).toContain(`Error while creating EventLocation 'Broken': ${reason}`);
});

test('a page that is broken or has no location is passed over', async () => {
  // 'draft' ends before it starts, which gives the one logged error. It has a location of its own,
  // so it would come first if its dates were accepted. 'empty' is mapped without an error and
  // passed over for having no locations.
  const pages = [page('draft', { startDate: '2026-06-03', endDate: '2026-06-01' }), page('empty'), page('fair')];
  const items = [item('Sketch', { locationsEventPage: link('draft') }), item('Desk')];
  expect(await serviceOf(items, pages).getLocationsEventPage()).toMatchObject({ id: 'fair' });
  expect(logError).toHaveBeenCalledTimes(1);
});

test("the event's days replace the editor's category of that name, and today is chosen", async () => {
  const category = (title: string, fields = {}) =>
    entry('event-filter-category', title, {
      title,
      locationsEventPage: link('fair'),
      filters: [link('music')],
      ...fields,
    });
  // One category to keep, one to be replaced by the days, one that can't be mapped and one of
  // another page.
  const written = [
    category('genre'),
    category('Date'),
    category('Broken', { filters: undefined }),
    category('Other', { locationsEventPage: link('other') }),
  ];
  const days = new DateRange(DateTime.fromISO('2026-06-01'), DateTime.fromISO('2026-06-03'));
  const categories = await serviceOf(written, [music]).getFilterCategoriesOfEvent('fair', days);
  expect(categories.map(({ title, filters }) => [title, ...filters.map((filter) => filter.title)])).toEqual([
    ['Date', 'Jun 1', 'Jun 2', 'Jun 3'],
    ['genre', 'Music'],
  ]);

  // The moment has no zone and is read as local time, like the days of the range, so the outcome
  // doesn't hang on the zone of the machine.
  const chosenAt = (moment: string) => {
    jest.useFakeTimers({ now: new Date(moment) });
    return [...getInitialActiveFilters(categories, true).values()].flat().map(({ title }) => title);
  };
  // Half an hour before midnight is still the same day; half an hour after the last day nothing is
  // chosen.
  expect(chosenAt('2026-06-02T23:30')).toEqual(['Jun 2']);
  expect(chosenAt('2026-06-04T00:30')).toEqual([]);
  // Later tests would otherwise run on the fake clock.
  jest.useRealTimers();
});
