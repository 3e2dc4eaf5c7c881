/*
 * Requests the news page entries from the gateway, newest first, and gives the answer unmapped.
 */
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';
import type { NewsItemsDto } from './newsItem';

/** The CMS of the operator's web site, which is another than the app's own. */
@Service(ApiGateway)
export class WebContentfulApi {
  constructor(private readonly gateway: ApiGateway) {}

  async getNewsItems(locale: string, limit: number, include: number): Promise<NewsItemsDto | undefined> {
    try {
      // Without `await` a rejected request would pass by the `catch` below.
      return await this.gateway.getJson('/websitecontentful/entries/newsPageSettings', {
        locale,
        content_type: 'newsPageSettings',
        include,
        limit,
        order: '-sys.createdAt',
        fetchAsAsset: true,
      });
    } catch (error) {
      // A thrown string becomes the message of a new `Error`; another value that isn't an `Error`
      // becomes "Unknown".
      throw error instanceof Error ? error : new Error(typeof error === 'string' ? error : 'Unknown');
    }
  }
}
