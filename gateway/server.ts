import { join } from 'node:path';
import fastifyCompress from '@fastify/compress';
import fastifyStatic from '@fastify/static';
import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';
import { DateTime } from 'luxon';
import { isValidAuthorization } from './bearerToken';
import type { Clock, OfficeContext } from './office';
import { createOfficeContext } from './officeContext';
import { offices, sites } from './offices';
import { type Failure, OrderedFailures } from './orderedFailures';

export interface GatewayOptions {
  signingKey: string;
  /** Any free port by default. */
  port?: number;
  /** Only this machine reaches the gateway unless told otherwise. */
  host?: string;
  clock?: Clock;
  say?: (line: string) => void;
  /** Told of every request below "/api" as it arrives. */
  observe?: (request: SeenRequest) => void;
  /** The exported web app, served at "/". */
  webRoot?: string;
  /** Another folder of CMS content than the gateway's own. */
  cmsContent?: string;
  /** Where the gateway keeps what travellers change. Without a file it forgets when it closes. */
  memoryFile?: string;
}

export interface SeenRequest {
  method: string;
  /** The path below "/api". */
  path: string;
  query: Record<string, string | string[]>;
  body: unknown;
  hasValidToken: boolean;
}

interface Gateway {
  url: string;
  order(path: string, failure: Failure): void;
  mend(): void;
  resolve: OfficeContext['resolve'];
  close(): Promise<void>;
}

const realClock: Clock = { now: () => DateTime.now() };
const unknownPath = { message: 'No such path' };

export async function startGateway(options: GatewayOptions): Promise<Gateway> {
  const { port = 0, host = '127.0.0.1', clock = realClock, say = () => {}, cmsContent } = options;
  const context = createOfficeContext({ clock, say, cmsContent }, options.memoryFile);
  const failures = new OrderedFailures();
  const server = fastify({ bodyLimit: 20_000_000, forceCloseConnections: true });

  answerInJson(server, say);
  server.addHook('onSend', async () => context.memory.save());
  await server.register((api) => openApi(api, options, failures, context), { prefix: '/api' });
  await server.register((web) => openSites(web, context), { prefix: '/web' });
  if (options.webRoot) await serveApp(server, options.webRoot);
  else server.setNotFoundHandler((_, reply) => reply.status(404).send(unknownPath));

  const url = await server.listen({ port, host });
  return {
    url,
    order: (path, failure) => failures.order(path, failure),
    mend: () => failures.mend(),
    resolve: context.resolve,
    close: () => server.close(),
  };
}

async function openApi(
  api: FastifyInstance,
  { signingKey, observe }: GatewayOptions,
  failures: OrderedFailures,
  context: OfficeContext,
): Promise<void> {
  await api.register(fastifyCompress, { encodings: ['gzip'] });
  // Much of it is a traveller's own, which the HTTP cache of a phone or browser would keep in clear.
  api.addHook('onRequest', async (_, reply) => void reply.header('Cache-Control', 'no-store'));
  // The app sets its clock by this.
  api.addHook('onSend', async (_, reply) => void reply.header('Date', context.clock.now().toHTTP()));
  const pathOf = ({ url }: FastifyRequest) => url.slice('/api'.length).split('?')[0]!;
  api.addHook('preValidation', async (request, reply) => {
    const path = pathOf(request);
    const hasValidToken = isValidAuthorization(request.headers.authorization, signingKey);
    const { method, body } = request;
    // Copies: a schema converts values and fills in defaults.
    observe?.({ method, path, query: { ...(request.query as object) }, body: structuredClone(body), hasValidToken });

    if (await failures.meet(path, reply)) return reply;
    if (hasValidToken || request.routeOptions.config.isPublic) return;
    return reply.status(401).send({ message: 'The bearer token is missing or not valid' });
  });
  api.addHook('onSend', (request, reply) => failures.holdBack(pathOf(request), reply));
  api.setNotFoundHandler((_, reply) => reply.status(404).send(unknownPath));
  for (const office of Object.values(offices)) await api.register(async (routes) => office(routes, context));
}

async function openSites(web: FastifyInstance, context: OfficeContext): Promise<void> {
  web.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, form, done) => {
    done(null, Object.fromEntries(new URLSearchParams(form as string)));
  });
  for (const site of Object.values(sites)) await web.register(async (routes) => site(routes, context));
}

function answerInJson(server: FastifyInstance, say: (line: string) => void): void {
  // The app posts its JSON as "text/plain", and a DELETE with the body null.
  server.removeAllContentTypeParsers();
  server.addContentTypeParser('*', { parseAs: 'string' }, (_, body, done) => {
    try {
      done(null, body === '' ? undefined : JSON.parse(body as string));
    } catch {
      done(Object.assign(new Error('The body is not JSON'), { statusCode: 400 }));
    }
  });
  server.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const status = error.statusCode ?? 500;
    if (status >= 500) say(`${request.method} ${request.url} failed: ${error.stack}`);
    return reply.status(status).send({ message: status >= 500 ? 'The gateway has failed' : error.message });
  });
}

async function serveApp(server: FastifyInstance, webRoot: string): Promise<void> {
  await server.register(fastifyStatic, {
    root: webRoot,
    wildcard: false,
    preCompressed: true,
    // Else the plugin's own "Cache-Control" goes before the one below.
    cacheControl: false,
    setHeaders: (response, path) => {
      const hasHashedName = path.startsWith(join(webRoot, '_expo')) || path.startsWith(join(webRoot, 'assets'));
      response.setHeader('Cache-Control', hasHashedName ? 'public, max-age=31536000, immutable' : 'no-cache');
      response.setHeader('Vary', 'Accept-Encoding');
    },
  });
  // The app's own paths, such as /tickets/travel, are all answered with its one page.
  server.setNotFoundHandler((request, reply) => {
    if (request.method === 'GET' && !/\.\w+$/.test(request.url.split('?')[0]!)) return reply.sendFile('index.html');
    return reply.status(404).send(unknownPath);
  });
}
