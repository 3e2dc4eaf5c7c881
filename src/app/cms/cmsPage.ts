/** One entry of the CMS: with one language its fields are plain values, with all of them records by language. */
export interface CmsEntity<Fields = Record<string, unknown>> {
  sys: { type?: 'Entry'; id: string; updatedAt?: string; contentType?: { sys: { id: string } } };
  fields: Fields;
}

export interface CmsAsset {
  sys: { type?: 'Asset'; id: string };
  fields: { file: { url: string } };
}

export interface CmsEntityPage<Fields = Record<string, unknown>> {
  items: CmsEntity<Fields>[];
  total: number;
  /** What the items link to, and what that links to in turn. */
  includes?: { Entry?: CmsEntity[]; Asset?: CmsAsset[] };
}

export function getEntry(id: string | undefined, entries: readonly CmsEntity[]): CmsEntity | undefined {
  return entries.find((entry) => entry.sys.id === id);
}

/** The address of an asset as the CMS gives it, without a scheme; `pictureUrl` completes it. */
export function getAsset(id: string | undefined, assets: readonly CmsAsset[]): string | undefined {
  return assets.find((asset) => asset.sys.id === id)?.fields.file.url;
}
