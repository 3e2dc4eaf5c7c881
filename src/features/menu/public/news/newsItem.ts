import { type CmsEntityPage, getAsset, getEntry } from '@/app/cms/cmsPage';

type Link = { sys?: { id?: string } };

export type NewsItemsDto = CmsEntityPage<{ title?: string; description?: string; slug: string; image?: Link }>;

export interface NewsItem {
  id: string;
  title?: string;
  description?: string;
  /** Without a scheme, as the CMS gives it. */
  imageUrl?: string;
  url: string;
}

export function mapToNewsItem(webSiteUrl: string, answer: NewsItemsDto): NewsItem[] {
  try {
    return answer.items.map(({ sys, fields: { title, description, slug, image } }) => ({
      id: sys.id,
      title,
      description,
      imageUrl: findImageUrl(image, answer.includes),
      url: `${webSiteUrl}${slug}`,
    }));
  } catch (error) {
    throw new Error(`Failed to map news item dtos: ${error instanceof Error ? error.message : 'reason unknown'}`);
  }
}

/** A picture lies two links deep: an item names an image entry, and that names the asset. */
function findImageUrl(link: Link | undefined, includes: NewsItemsDto['includes']): string | undefined {
  const assetLink = getEntry(link?.sys?.id, includes?.Entry ?? [])?.fields.image as Link | undefined;
  return getAsset(assetLink?.sys?.id, includes?.Asset ?? []);
}
