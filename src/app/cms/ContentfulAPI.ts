import type { DateTime } from 'luxon';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { Service } from '@/app/registry/Injector';
import type { CmsEntity, CmsEntityPage } from './cmsPage';

const ALL_LANGUAGES = '*';

/** Reads the operator's CMS. `Fields` is what the caller knows of the content type that it asks for. */
@Service(ApiGateway)
export class ContentfulAPI {
  constructor(private readonly gateway: ApiGateway) {}

  getEntities<Fields>(
    contentType: string,
    fields: readonly string[],
    language: string,
    skip = 0,
    since?: DateTime,
    extraQuery?: Query,
    withUpdateTime?: boolean,
  ): Promise<CmsEntityPage<Fields>> {
    const select = [...fields.map((field) => `fields.${field}`), 'sys.id'];
    if (withUpdateTime) select.push('sys.updatedAt');
    return this.gateway.getJson(`/cms/${contentType}`, {
      select: select.join(','),
      skip,
      locale: language,
      'sys.updatedAt[gte]': since?.toLocal().toISO(),
      ...extraQuery,
    });
  }

  getEntitiesWithLocales<Fields>(
    contentType: string,
    fields: readonly string[],
    skip = 0,
    since?: DateTime,
    extraQuery?: Query,
    withUpdateTime?: boolean,
  ): Promise<CmsEntityPage<Fields>> {
    return this.getEntities(contentType, fields, ALL_LANGUAGES, skip, since, extraQuery, withUpdateTime);
  }

  async getAllEntityPages<Fields>(
    contentType: string,
    fields: readonly string[],
    language: string,
    since?: DateTime,
    extraQuery?: Query,
  ): Promise<CmsEntityPage<Fields>[]> {
    const pages: CmsEntityPage<Fields>[] = [];
    let received = 0;
    let page: CmsEntityPage<Fields>;
    do {
      page = await this.getEntities(contentType, fields, language, received, since, extraQuery);
      pages.push(page);
      received += page.items.length;
    } while (received < page.total && page.items.length > 0);
    return pages;
  }

  async getAllEntities<Fields>(
    contentType: string,
    fields: readonly string[],
    language: string,
    since?: DateTime,
    extraQuery?: Query,
  ): Promise<CmsEntity<Fields>[]> {
    const pages = await this.getAllEntityPages<Fields>(contentType, fields, language, since, extraQuery);
    return pages.flatMap((page) => page.items);
  }

  getAllEntitiesWithLocales<Fields>(
    contentType: string,
    fields: readonly string[],
    since?: DateTime,
    extraQuery?: Query,
  ): Promise<CmsEntity<Fields>[]> {
    return this.getAllEntities(contentType, fields, ALL_LANGUAGES, since, extraQuery);
  }
}
