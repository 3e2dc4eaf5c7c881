/*
 * Writes the query of each analytics request to the log as one line of name=value pairs, and
 * answers with an empty object.
 */
import type { Office } from '../office';

const querystring = { type: 'object', additionalProperties: { type: 'string' } };

export const analyticsOffice: Office = (routes, { say }) => {
  routes.get<{ Querystring: Record<string, string> }>('/analytics', { schema: { querystring } }, async (request) => {
    const report = Object.entries(request.query);
    say(`analytics  ${report.map(([name, value]) => `${name}=${value}`).join(' ')}`);
    return {};
  });
};
