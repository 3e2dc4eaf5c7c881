/*
 * Sends the requests for quays to the gateway and returns the server's answers unmapped. The
 * public methods only build the path or query; a shared helper sends it and logs failures.
 */
import { ApiGateway } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { Service } from '@/app/registry/Injector';
import type { QuayDto } from './QuayDto';

@Service(ApiGateway)
export class StopwiseAPI {
  constructor(private readonly gateway: ApiGateway) {}

  /**
   * Encoding keeps an id with a slash within one path segment.
   */
  getQuay(id: string): Promise<QuayDto | null> {
    return this.get(encodeURIComponent(id));
  }

  /** The ids are joined with commas. */
  getQuays(ids: string): Promise<QuayDto[] | null> {
    // Each id is encoded by itself, so the commas between them stay separators: `a/b,c` becomes
    // `a%2Fb,c`.
    return this.get(`Ids/${ids.split(',').map(encodeURIComponent).join(',')}`);
  }

  getQuaysByGeoArea(
    topLeftLat: number,
    topLeftLong: number,
    bottomRightLat: number,
    bottomRightLong: number,
  ): Promise<QuayDto[] | null> {
    return this.get('GeoArea', { topLeftLat, topLeftLong, bottomRightLat, bottomRightLong });
  }

  private async get<Answer>(path: string, query?: Query): Promise<Answer> {
    try {
      // Without `await` a rejected request would bypass the catch below.
      return await this.gateway.getJson<Answer>(`/stopwise/Quays/${path}`, query);
    } catch (error) {
      console.warn('Stopwise api query unsuccessful', error);
      // Rethrown, so that callers decide what a failure means.
      throw error;
    }
  }
}
