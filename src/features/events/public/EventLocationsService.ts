/*
 * Fetches the content of an event in the language of the app and hands it to the mappers. The
 * locations are the starting point: their answers bring along the pages, filters and assets they
 * link to. The filter categories take a second request, for which the caller passes the id and
 * range of a page.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import type { CmsEntity, CmsEntityPage } from '@/app/cms/cmsPage';
import { onlyUniqueProp } from '@/app/lists/lists';
import { Service } from '@/app/registry/Injector';
import type { DateRange } from '@/app/time/DateRange';
import { i18n } from '@/localisation/v2/i18n';
import type { EventFilterCategoryDto, EventFilterDto, EventLocationDto, LocationsEventPageDto } from './eventDtos';
import { type EventFilterCategory, mapToFilterCategories } from './eventFilter';
import { type LocationsEventPage, mapLocationsEventPageDtoToDomain } from './locationsEventPage';
import { mapReadable } from './mapReadable';

/**
 * A field that the mapping of a location reads must be named here as well as in its DTO.
 */
const locationFields = [
  'locationsEventPage',
  'title',
  'image',
  'location',
  'locationName',
  'filters',
  'startDateTime',
  'endDateTime',
  'repeat',
  'repeatUntil',
];

@Service(ContentfulAPI)
export class EventLocationsService {
  constructor(private readonly cms: ContentfulAPI) {}

  /** The first page that has a location. */
  async getLocationsEventPage(): Promise<LocationsEventPage | undefined> {
    const answers = await this.cms.getAllEntityPages<EventLocationDto>(
      'event-location-v2',
      locationFields,
      i18n.getLanguage(),
    );
    // The locations of one page may be spread over several answers, so these are joined before any
    // page is mapped.
    const items = answers.flatMap((answer) => answer.items);
    const assets = answers.flatMap((answer) => answer.includes?.Asset ?? []);
    const filters = included<EventFilterDto>('locationsEventFilter', answers);
    const candidates = included<LocationsEventPageDto>('locationsEventPage', answers);
    // All candidates are mapped before one is picked, so a broken page is logged even if an
    // earlier one is shown.
    return mapReadable('locationsEventPageDto', candidates, (page) =>
      mapLocationsEventPageDtoToDomain(page, items, filters, assets),
    ).find((page) => page.eventLocations.length > 0);
  }

  async getFilterCategoriesOfEvent(pageId: string, dateRange?: DateRange): Promise<EventFilterCategory[]> {
    const answer = await this.cms.getEntities<EventFilterCategoryDto>(
      'event-filter-category',
      ['locationsEventPage', 'title', 'filters'],
      i18n.getLanguage(),
    );
    // The request covers the categories of all pages; those of other pages, or linked to none,
    // drop out here.
    const own = answer.items.filter(({ fields }) => fields?.locationsEventPage?.sys.id === pageId);
    return mapToFilterCategories(own, included<EventFilterDto>('locationsEventFilter', [answer]), dateRange);
  }
}

/** Each answer includes all that its own items link to, so an entry may come more than once. */
function included<Fields>(contentType: string, answers: CmsEntityPage<unknown>[]): CmsEntity<Fields>[] {
  // The cast rests on the content type alone, so a caller must pass a Fields type that belongs to
  // it.
  return answers
    .flatMap((answer) => answer.includes?.Entry ?? [])
    .filter((entry) => entry.sys.contentType?.sys.id === contentType)
    .filter(onlyUniqueProp((entry) => entry.sys.id)) as CmsEntity<Fields>[];
}
