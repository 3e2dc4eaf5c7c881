import { type Entry, isLink, type Link } from './entry';

interface Linked {
  entries: Entry[];
  /** The names of pictures. */
  assets: string[];
}

/**
 * What entries link to: other entries to the given depth, and the pictures of all of them.
 * A link that leads nowhere is left out, as the CMS does.
 */
export async function collectLinked(
  start: readonly Entry[],
  depth: number,
  readEntries: (contentType: string) => Promise<Entry[] | undefined>,
): Promise<Linked> {
  const files = new Map<string, Promise<Entry[] | undefined>>();
  const findEntry = async (id: string) => {
    const contentType = id.split('.')[0]!;
    if (!files.has(contentType)) files.set(contentType, readEntries(contentType));
    return (await files.get(contentType))?.find((entry) => entry.id === id);
  };

  const entries = new Map<string, Entry>();
  const assets = new Set<string>();
  let level = start;
  for (let left = depth; level.length > 0; left--) {
    const links = level.flatMap(linksOf);
    for (const { sys } of links) if (sys.linkType === 'Asset') assets.add(sys.id);

    const ids = new Set(links.filter(({ sys }) => sys.linkType === 'Entry').map(({ sys }) => sys.id));
    const unseen = left > 0 ? [...ids].filter((id) => !entries.has(id)) : [];
    level = (await Promise.all(unseen.map(findEntry))).filter((entry) => entry !== undefined);
    for (const entry of level) entries.set(entry.id, entry);
  }
  return { entries: [...entries.values()], assets: [...assets] };
}

function linksOf(entry: Entry): Link[] {
  return Object.values(entry.fields).flatMap(Object.values).flat().filter(isLink);
}
