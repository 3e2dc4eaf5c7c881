import { join } from 'node:path';
import type { FastifyRequest } from 'fastify';
import type { Office, OfficeContext } from '../office';
import { collectLinked } from './collectLinked';
import { readEntries } from './contentFiles';
import { type Entry, type Locale, valueIn } from './entry';
import { type EntryQuery, findEntries, querySchema, readQuery, type WrittenQuery } from './entryQuery';

type CmsRequest = FastifyRequest<{ Params: { contentType: string }; Querystring: WrittenQuery }>;

export const contentFolder = join(__dirname, 'content');

/** Answers from the files in `content/`, read anew at each request. */
export const cmsOffice: Office = (routes, context) => {
  routes.get('/cms/:contentType', { schema: { querystring: querySchema } }, async (request: CmsRequest, reply) => {
    const { contentType } = request.params;
    const answer = await answerQuery(contentType, readQuery(request.query), request, context);
    return answer ?? reply.status(404).send({ message: `There is no content/${contentType}.yaml` });
  });
};

/** One page of a content type, with what it links to; nothing when there is no such type. */
export async function answerQuery(
  contentType: string,
  query: EntryQuery,
  { protocol, host }: FastifyRequest,
  { clock, cmsContent = contentFolder }: OfficeContext,
) {
  const read = (type: string) => readEntries(cmsContent, type, clock, `${protocol}://${host}`);
  const entries = await read(contentType);
  if (!entries) return undefined;

  const { select, skip, limit, locale, include } = query;
  const found = findEntries(entries, query);
  const page = found.slice(skip, skip + limit).map((entry) => withSelected(entry, select));
  const linked = await collectLinked(page, include, read);
  return {
    total: found.length,
    skip,
    limit,
    items: page.map((entry) => inLocale(entry, locale, !select || select.includes('sys.updatedAt'))),
    includes: {
      Entry: linked.entries.map((entry) => inLocale(entry, locale)),
      Asset: linked.assets.map((name) => picture(name, host, locale)),
    },
  };
}

function withSelected(entry: Entry, select: string[] | undefined): Entry {
  if (!select) return entry;
  const fields = Object.entries(entry.fields).filter(([name]) => select.includes(`fields.${name}`));
  return { ...entry, fields: Object.fromEntries(fields) };
}

function inLocale({ id, contentType, updatedAt, fields }: Entry, locale: Locale, withUpdateTime = true) {
  return {
    sys: { type: 'Entry', id, contentType: { sys: { id: contentType } }, ...(withUpdateTime && { updatedAt }) },
    fields: Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, valueIn(locale, value)])),
  };
}

/** The CMS gives the addresses of pictures without a scheme. */
function picture(name: string, host: string, locale: Locale) {
  const file = { url: `//${host}/web/cms/${encodeURIComponent(name)}` };
  return { sys: { type: 'Asset', id: name }, fields: { file: valueIn(locale, { nl: file, en: file }) } };
}
