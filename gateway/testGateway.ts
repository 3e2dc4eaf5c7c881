import { readSettings } from '../scripts/settings';
import { theCity } from './city/theCity';
import { type GatewayOptions, type SeenRequest, startGateway } from './server';

/** A gateway of a test's own, on a free port, that remembers what it was asked. */
export async function startTestGateway(options: Partial<GatewayOptions> = {}) {
  // Built during the first request, on a busy machine, it would take longer than the app waits for an answer.
  theCity();
  const requests: SeenRequest[] = [];
  const gateway = await startGateway({
    signingKey: readSettings().JWT_SIGNING_KEY!,
    observe: (request) => requests.push(request),
    ...options,
  });
  return { ...gateway, requests, asked: (path: string) => requests.filter((request) => request.path === path) };
}

export type TestGateway = Awaited<ReturnType<typeof startTestGateway>>;
