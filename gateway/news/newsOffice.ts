import { answerQuery } from '../cms/cmsOffice';
import { readQuery } from '../cms/entryQuery';
import type { Office } from '../office';
import { oneOf, record } from '../schema';

const count = { type: 'integer', minimum: 0, maximum: 100 };
const querystring = record(
  { locale: oneOf('nl-NL', 'en-US'), content_type: oneOf('newsPageSettings'), include: count, limit: count },
  { order: oneOf('-sys.createdAt') },
);

/** The CMS of the operator's web site. Its news stands in `cms/content/newsPageSettings.yaml`, the newest first. */
export const newsOffice: Office = (routes, context) => {
  routes.get<{ Querystring: { locale: string; include: number; limit: number } }>(
    '/websitecontentful/entries/newsPageSettings',
    { schema: { querystring } },
    (request) => {
      const { locale, include, limit } = request.query;
      const query = readQuery({ locale: locale === 'nl-NL' ? 'nl' : 'en', include, limit, skip: 0 });
      return answerQuery('newsPageSettings', query, request, context);
    },
  );
};
