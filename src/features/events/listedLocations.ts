/*
 * Turns the locations of an event into the day sections of a list. Search text and active filters
 * thin the locations out first, so a day on which nothing is left gets no section.
 */
import { toLocalString } from '@/app/formatting/dateTexts';
import { groupBy } from '@/app/lists/lists';
import type { ActiveEventFilters } from './public/eventFilter';
import type { EventLocation } from './public/eventLocation';

interface EventDay {
  /** Empty for the locations without times. */
  label: string;
  locations: EventLocation[];
}

export function listedByDay(all: EventLocation[], activeFilters: ActiveEventFilters, searchText: string): EventDay[] {
  const listed = all.filter((location) => isNamed(location, searchText) && passes(location, activeFilters));
  return Object.entries(groupBy(listed, dayLabel)).map(([label, locations]) => ({ label, locations }));
}

function isNamed({ title, locationName }: EventLocation, searchText: string): boolean {
  // A missing locationName gives undefined, which counts as no match, so the title alone decides
  // then.
  return [title, locationName].some((name) => name?.toLowerCase().includes(searchText.toLowerCase()));
}

/** Filters of one category widen the choice; categories narrow it. */
function passes(location: EventLocation, activeFilters: ActiveEventFilters): boolean {
  const tags = location.filters.map((filter) => filter.title);
  // With Music and Theatre chosen in one category and Jun 1 in another, a location needs Jun 1 and
  // either of the two. A category whose last filter was removed stays in the map with an empty
  // list, and must let everything pass.
  return [...activeFilters.values()].every(
    (filters) => filters.length === 0 || filters.some((filter) => tags.includes(filter.title)),
  );
}

function dayLabel({ timeRange }: EventLocation): string {
  return timeRange ? toLocalString(timeRange.start, { weekday: 'long', day: 'numeric', month: 'long' }) : '';
}
