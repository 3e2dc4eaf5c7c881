/*
 * Builds the filter categories of an event and the choice that is active at first. Editors'
 * filters are resolved from links, while day filters are made from the dates of the event. Both
 * are matched by title later on; a day filter keeps its date as well, so that today's can be
 * found.
 */
import { DateTime } from 'luxon';
import type { CmsEntity } from '@/app/cms/cmsPage';
import { toLocalString } from '@/app/formatting/dateTexts';
import type { DateRange } from '@/app/time/DateRange';
import { i18n } from '@/localisation/v2/i18n';
import { everyDay } from './eventDays';
import type { CmsLink, EventFilterCategoryDto, EventFilterDto } from './eventDtos';
import { mapReadable } from './mapReadable';

/** Filters are compared by their titles. */
export interface EventFilter {
  title: string;
}

interface DateFilter extends EventFilter {
  date: DateTime;
}

export interface EventFilterCategory {
  title: string;
  filters: EventFilter[];
}

/** By the title of their category. */
export type ActiveEventFilters = ReadonlyMap<string, EventFilter[]>;

export type FilterEntries = readonly CmsEntity<EventFilterDto>[];

function isDateFilter(filter: EventFilter): filter is DateFilter {
  return 'date' in filter;
}

/**
 * Used for the choices and for the tags on locations alike, so that their titles match: 1 June is
 * 'Jun 1' in English on both sides.
 */
export function mapToDateFilter(date: DateTime): DateFilter {
  return { title: toLocalString(date, { day: 'numeric', month: 'short' }), date };
}

/**
 * The result has the order of the entries, not of the links. A link without an entry and an entry
 * without a name are left out silently.
 */
export function mapLinkedFilters(links: readonly CmsLink[], entries: FilterEntries): EventFilter[] {
  return entries
    .filter((entry) => links.some((link) => link.sys.id === entry.sys.id))
    .flatMap(({ fields }) => (fields.name ? [{ title: fields.name }] : []));
}

export function mapToFilterCategories(
  entries: readonly CmsEntity<EventFilterCategoryDto>[],
  filterEntries: FilterEntries,
  dateRange?: DateRange,
): EventFilterCategory[] {
  const written = mapReadable('filterCategoryDto', entries, ({ fields: { title, filters } }) => {
    // Thrown for mapReadable to catch, which then leaves out this category alone.
    if (!title || !filters) throw new Error('Error mapping EventFilterCategory: title or filters property is absent');
    return { title, filters: mapLinkedFilters(filters, filterEntries) };
  });
  // Sorting in place is harmless to the caller, as both arrays are made here.
  return (dateRange ? withDateCategory(written, dateRange) : written).sort(compareTitles);
}

function withDateCategory(categories: EventFilterCategory[], { start, end }: DateRange): EventFilterCategory[] {
  const title = i18n.planner.eventPage.dateFilterCategoryTitle;
  const days = { title, filters: everyDay(start, end).map(mapToDateFilter) };
  // Active filters are kept by category title, so a second category of that title would share its
  // choice with the days.
  return [...categories.filter((category) => category.title !== title), days];
}

export function compareTitles(a: { title: string }, b: { title: string }): number {
  return a.title.toLowerCase().localeCompare(b.title.toLowerCase(), i18n.getLanguage());
}

export function getInitialActiveFilters(
  categories: readonly EventFilterCategory[],
  preselectsToday: boolean,
): ActiveEventFilters {
  // Editors' filters have no date and are not preselected. A category without a match still gets
  // an empty list, which restricts nothing.
  const isToday = (filter: EventFilter) => isDateFilter(filter) && DateTime.now().hasSame(filter.date, 'day');
  return new Map(categories.map(({ title, filters }) => [title, preselectsToday ? filters.filter(isToday) : []]));
}
