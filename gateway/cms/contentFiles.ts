import { readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { parse } from 'yaml';
import { theCity } from '../city/theCity';
import type { Clock } from '../office';
import type { Entry, Link, LocalisedValue } from './entry';

type Written = Record<string, unknown>;

/** The entries of a content type as its file has them at this moment; nothing when there is no such file. */
export async function readEntries(
  folder: string,
  contentType: string,
  clock: Clock,
  origin: string,
): Promise<Entry[] | undefined> {
  if (!/^[\w-]+$/.test(contentType)) return undefined;
  const path = join(folder, `${contentType}.yaml`);
  const file = await stat(path).catch(() => undefined);
  if (!file) return undefined;

  // The gateway's clock may run apart from that of the machine, which dates the file.
  const age = Date.now() - file.mtimeMs;
  const updatedAt = clock.now().minus(age).toUTC().toISO()!;
  const filledIn = (_: unknown, value: unknown) => (typeof value === 'string' ? fillIn(value, origin, clock) : value);
  const written: Record<string, Written> = parse(await readFile(path, 'utf8'), filledIn) ?? {};
  return Object.entries(written).map(([name, value]) => ({
    id: `${contentType}.${name}`,
    contentType,
    updatedAt,
    fields: localise(isTranslation(contentType) ? translation(name, value) : value),
  }));
}

function fillIn(text: string, origin: string, clock: Clock): string {
  const dayAfter = (days: number) => clock.now().plus({ days }).toISODate()!;
  return text.replaceAll('$GATEWAY', origin).replace(/\$TODAY([+-]\d+)?/g, (_, days = 0) => dayAfter(Number(days)));
}

function isTranslation(contentType: string): boolean {
  return contentType === 'translations' || contentType === 'translations-v2';
}

/** A person writes a text under the path that the code uses; the CMS joins its keys with "-". */
function translation(path: string, texts: Written): Written {
  return { key: path.replaceAll('.', '-'), content: texts };
}

function localise(fields: Written): Entry['fields'] {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => {
      const inBoth: LocalisedValue = isLocalised(value) ? value : { nl: value, en: value };
      return [name, Object.fromEntries(Object.entries(inBoth).map(([language, one]) => [language, readValue(one)]))];
    }),
  );
}

function isLocalised(value: unknown): value is LocalisedValue {
  return isRecord(value) && Object.keys(value).every((key) => key === 'nl' || key === 'en');
}

function readValue(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(readValue);
  if (!isRecord(value)) return value;
  if (typeof value.entry === 'string') return link('Entry', value.entry);
  if (typeof value.picture === 'string') return link('Asset', value.picture);
  if (typeof value.place === 'string') return whereIs(value.place);
  return value;
}

function whereIs(name: string): { lat: number; lon: number } {
  const [place] = theCity().places.search(name, undefined, 1);
  if (!place) throw new Error(`There is no ${name} in the city`);
  return { lat: place.coordinate.latitude, lon: place.coordinate.longitude };
}

function link(linkType: Link['sys']['linkType'], id: string): Link {
  return { sys: { type: 'Link', linkType, id } };
}

function isRecord(value: unknown): value is Written {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
