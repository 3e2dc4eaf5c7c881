import type { Office } from '../office';

interface LogDocument {
  level?: string;
  message?: string;
}

export const logOffice: Office = (routes, { say }) => {
  routes.post('/log', async (request, reply) => {
    if (!Array.isArray(request.body)) return reply.status(400).send({ message: 'A list of log entries is expected' });
    for (const { level, message } of request.body as LogDocument[]) say(`log        ${level}: ${message}`);
    return { taken: request.body.length };
  });
};
