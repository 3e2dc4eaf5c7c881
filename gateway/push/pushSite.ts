/*
 * Gives browsers the push service over HTTP: two POST routes change a device's topics, and a GET
 * route stays open and streams messages as server-sent events. They share the context's
 * PushServer, so a topic added by one request steers what an open stream receives.
 */
import type { Office } from '../office';
import { PushServer } from './PushServer';
import { device, subscription } from './pushSchemas';

/** What Firebase is to a phone, this is to the app in a browser. */
export const pushSite: Office = (routes, { resolve }) => {
  const server = resolve(PushServer);

  for (const change of ['subscribe', 'unsubscribe'] as const) {
    routes.post<{ Body: { token: string; topic: string } }>(
      `/push/${change}`,
      { schema: { body: subscription } },
      async ({ body }) => {
        server[change](body.token, body.topic);
        return {};
      },
    );
  }

  routes.get<{ Querystring: { token: string } }>(
    '/push/messages',
    { schema: { querystring: device } },
    ({ query }, reply) => {
      const stream = reply.hijack().raw;
      stream.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store, no-transform' });
      stream.write(': listening\n\n');
      // Waiting messages are written during this call, so the head of the answer has to go out
      // before it.
      const stop = server.listen(query.token, (message) => stream.write(`data: ${JSON.stringify(message)}\n\n`));
      stream.on('close', stop);
    },
  );
};
