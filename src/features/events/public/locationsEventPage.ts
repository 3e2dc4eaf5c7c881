/*
 * Joins an event page with its pictures, its locations and the range of its dates. The range is
 * made first, as it decides which of the mapped locations remain. If it can't be made the error
 * goes up to the service, where mapReadable logs it and passes over the page.
 */
import { DateTime } from 'luxon';
import { type CmsAsset, type CmsEntity, getAsset } from '@/app/cms/cmsPage';
import { toError } from '@/app/log/toError';
import { DateRange } from '@/app/time/DateRange';
import type { LocationsEventPageDto } from './eventDtos';
import type { FilterEntries } from './eventFilter';
import { type EventLocation, type LocationItems, mapEventLocationDtosToDomain } from './eventLocation';

/** An event that takes place at many locations, such as a festival. */
export interface LocationsEventPage
  extends Omit<LocationsEventPageDto, 'logo' | 'backgroundImage' | 'startDate' | 'endDate'> {
  id: string;
  logo?: string;
  backgroundImage?: string;
  eventLocations: EventLocation[];
  dateRange?: DateRange;
}

export function mapLocationsEventPageDtoToDomain(
  page: CmsEntity<LocationsEventPageDto>,
  items: LocationItems,
  filterEntries: FilterEntries,
  assets: readonly CmsAsset[],
): LocationsEventPage {
  // Links and date texts are taken out, so that the rest can be copied to the result unchanged.
  const { logo, backgroundImage, startDate, endDate, ...looks } = page.fields;
  const dateRange = startDate && endDate ? mapDateRange(looks.title, startDate, endDate) : undefined;
  // Just the start is compared, so a location that begins on the last evening and ends after
  // midnight stays. Those without times stay too.
  const isOn = ({ timeRange }: EventLocation) => !dateRange || !timeRange || dateRange.isWithinRange(timeRange.start);
  return {
    ...looks,
    id: page.sys.id,
    logo: getAsset(logo?.sys.id, assets),
    backgroundImage: getAsset(backgroundImage?.sys.id, assets),
    eventLocations: mapEventLocationDtosToDomain(items, filterEntries, page, assets).filter(isOn),
    dateRange,
  };
}

function mapDateRange(title: string, startDate: string, endDate: string): DateRange {
  try {
    return new DateRange(DateTime.fromISO(startDate), DateTime.fromISO(endDate));
  } catch (error) {
    // Adds the title, by which the entry can be found from the log.
    throw new Error(`Error while creating LocationsEventPage '${title}': ${toError(error).message}`);
  }
}
