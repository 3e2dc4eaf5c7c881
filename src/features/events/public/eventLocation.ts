/*
 * Turns the CMS items of one page into sorted locations. An item is checked, its links are
 * resolved, and it then becomes one record without times, one with times, or a copy for each day
 * of a daily repetition. An unusable item throws an error naming its title, which mapReadable logs
 * before going on with the rest.
 */
import { DateTime } from 'luxon';
import { type CmsAsset, type CmsEntity, getAsset } from '@/app/cms/cmsPage';
import { compareDateTimes } from '@/app/lists/comparators';
import type { Coordinate } from '@/app/travel-information/location';
import { everyDay } from './eventDays';
import type { EventLocationDto } from './eventDtos';
import { compareTitles, type EventFilter, type FilterEntries, mapLinkedFilters, mapToDateFilter } from './eventFilter';
import { mapReadable } from './mapReadable';

export interface TimeRange {
  start: DateTime;
  end: DateTime;
}

export interface EventLocation {
  /** The daily copies of one item share it. */
  id: string;
  title: string;
  /** The id of its page. */
  locationsEventPage?: string;
  image?: string;
  location: Coordinate;
  locationName?: string;
  filters: EventFilter[];
  /**
   * Present when the item has both a start and an end.
   */
  timeRange?: TimeRange;
}

export type LocationItems = readonly CmsEntity<EventLocationDto>[];

/** The locations of one page by their start, those without times last. */
export function mapEventLocationDtosToDomain(
  items: LocationItems,
  filterEntries: FilterEntries,
  page: CmsEntity<unknown>,
  assets: readonly CmsAsset[],
): EventLocation[] {
  const own = items.filter(({ fields }) => fields?.locationsEventPage?.sys.id === page.sys.id);
  // Each item gives a list. Flattening before the sort lets the copies of a daily item mingle with
  // the other locations of their day.
  return mapReadable('locationDto', own, (item) => mapEventLocationDtoToDomain(item, filterEntries, assets))
    .flat()
    .sort((a, b) => compareDateTimes(a.timeRange?.start, b.timeRange?.start) || compareTitles(a, b));
}

/** One record, or one for each day on which the item is repeated. */
function mapEventLocationDtoToDomain(
  { sys, fields }: CmsEntity<EventLocationDto>,
  filterEntries: FilterEntries,
  assets: readonly CmsAsset[],
): EventLocation[] {
  const { title, location, startDateTime, endDateTime, repeatUntil } = fields;
  if (!title || !location) throw refusal(title ?? sys.id, 'title or location property is absent');
  // What the daily copies have in common; withTimes copies it and leaves it unchanged.
  const untimed: EventLocation = {
    id: sys.id,
    title,
    locationsEventPage: fields.locationsEventPage?.sys.id,
    image: getAsset(fields.image?.sys.id, assets),
    location: { latitude: location.lat, longitude: location.lon },
    locationName: fields.locationName,
    filters: mapLinkedFilters(fields.filters ?? [], filterEntries),
  };
  // A start without an end, or the reverse, counts as no times, and a repetition is then ignored.
  if (!startDateTime || !endDateTime) return [untimed];

  const start = DateTime.fromISO(startDateTime);
  const end = DateTime.fromISO(endDateTime);
  // An invalid DateTime compares as NaN, which makes this false, so unreadable times go on to the
  // next check and get its message.
  if (start > end) throw refusal(title, 'end time may not be before start time');
  if (!start.isValid || !end.isValid) throw refusal(title, 'invalid start or end time');

  if (mapRepeatToDomain(fields.repeat) !== 'daily' || !repeatUntil) return [withTimes(untimed, start, end)];
  // The last day counts in full: 2026-03-30 becomes the last millisecond of that day, so a start
  // at 20:00 is still within it.
  return getRepeatedEvents(untimed, start, end, DateTime.fromISO(repeatUntil).endOf('day'));
}

function mapRepeatToDomain(repeat: string | undefined): 'daily' | undefined {
  return repeat?.toLowerCase() === 'daily' ? 'daily' : undefined;
}

function getRepeatedEvents(untimed: EventLocation, start: DateTime, end: DateTime, until: DateTime): EventLocation[] {
  // False for an unreadable date too, which the next line then refuses. It has to, because
  // everyDay would find no day later than an invalid one and run on to its limit.
  if (until < start) throw refusal(untimed.title, 'repeat until may not be before start time');
  if (!until.isValid) throw refusal(untimed.title, 'invalid repeatUntil date');
  // The index is the number of days to move the end. For 28 March from 20:00 to 22:00, index 2
  // gives 30 March from 20:00 to 22:00; an end after midnight stays on the day after its start.
  return everyDay(start, until).map((dayStart, days) => withTimes(untimed, dayStart, end.plus({ days })));
}

function withTimes(untimed: EventLocation, start: DateTime, end: DateTime): EventLocation {
  // The tag is the day of the start, so a night that runs past midnight is found under its first
  // day. The new array keeps the copies from sharing their tags.
  return { ...untimed, timeRange: { start, end }, filters: [...untimed.filters, mapToDateFilter(start)] };
}

function refusal(title: string, reason: string): Error {
  return new Error(`Error while creating EventLocation '${title}': ${reason}`);
}
