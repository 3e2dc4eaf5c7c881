import type { Office } from '../office';
import { listOf, record, shortText } from '../schema';

interface LogDocument {
  level: string;
  message: string;
}

const documents = listOf(record({ level: shortText, message: { type: 'string' } }), 10_000);

export const logOffice: Office = (routes, { say }) => {
  routes.post<{ Body: LogDocument[] }>('/log', { schema: { body: documents } }, async ({ body }) => {
    for (const { level, message } of body) say(`log        ${level}: ${message}`);
    return { taken: body.length };
  });
};
