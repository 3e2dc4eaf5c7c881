/*
 * Keeps the chosen filters of each category in the state of a component. Every change makes a new
 * Map, since React would not render again for the same one.
 */
import { useState } from 'react';
import {
  type ActiveEventFilters,
  type EventFilter,
  type EventFilterCategory,
  getInitialActiveFilters,
} from './public/eventFilter';

export type FilterChange = (filter: EventFilter, category: string) => void;

export function useActiveFilters(categories: EventFilterCategory[], preselectsToday: boolean) {
  // The categories are read on the first render; other categories later on don't reset the choice.
  const [activeFilters, setActiveFilters] = useState(() => getInitialActiveFilters(categories, preselectsToday));

  // Taking out the same title first keeps a filter from being listed twice.
  const activate: FilterChange = (filter, category) =>
    setActiveFilters((all) => new Map(all).set(category, [filter, ...others(all, category, filter)]));
  const deactivate: FilterChange = (filter, category) =>
    setActiveFilters((all) => new Map(all).set(category, others(all, category, filter)));

  return { activeFilters, activate, deactivate };
}

function others(all: ActiveEventFilters, category: string, { title }: EventFilter): EventFilter[] {
  return (all.get(category) ?? []).filter((filter) => filter.title !== title);
}
