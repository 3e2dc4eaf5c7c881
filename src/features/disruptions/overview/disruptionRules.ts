import { DateTime } from 'luxon';
import type { AffectedLine, ConveyanceDisruption, TransportDisruption } from '@/app/travel-information/disruption';
import type { TransportType } from '@/app/travel-information/transportType';

/** By the day: what ended this morning or begins tonight counts. One without an end never does. */
export function isDisruptionNow({ startDate, endDate }: TransportDisruption): boolean {
  const today = DateTime.now().startOf('day');
  return Boolean(endDate && dayOf(endDate) >= today && dayOf(startDate) <= today);
}

export function isDisruptionFuture({ startDate }: TransportDisruption): boolean {
  return dayOf(startDate) > DateTime.now().startOf('day');
}

function dayOf(moment: string): DateTime {
  return DateTime.fromISO(moment).startOf('day');
}

/** Those that a traveller can switch off one by one. With all of them off no line is left, trains included. */
export const filteredTransportTypes = ['Bus', 'Tram', 'Metro', 'Ferry'] as const;

/** One line of a type that isn't excluded is enough; so a disruption without lines is never included. */
export function shouldIncludeDisruption(
  { affectedLines }: TransportDisruption,
  excludedTypes: readonly TransportType[] = [],
): boolean {
  if (filteredTransportTypes.every((type) => excludedTypes.includes(type))) return false;
  return affectedLines.some(({ transportType }) => !excludedTypes.includes(transportType));
}

export function searchIsActive(searchText: string): boolean {
  return searchText !== '';
}

export function disruptionMatchesSearch(disruption: TransportDisruption, searchText: string): boolean {
  const { affectedLines, title, description } = disruption;
  return anyContains([...affectedLines.map(searchableName), title, description], searchText);
}

export function conveyanceDisruptionMatchesSearch(outage: ConveyanceDisruption, searchText: string): boolean {
  const { lines, title, shortText, description, exits } = outage;
  const exitNames = exits.map(({ name }) => name).join(' ');
  return anyContains([...lines.map(searchableName), title, shortText, description, exitNames], searchText);
}

function searchableName({ transportType, publicName }: AffectedLine): string {
  return `${transportType} ${publicName}`;
}

function anyContains(texts: (string | null | undefined)[], searchText: string): boolean {
  const sought = searchText.toLowerCase();
  return !searchIsActive(searchText) || texts.some((text) => text?.toLowerCase().includes(sought));
}
