import { compareClocks } from '../time/gatewayClock';
import { TimeoutError } from './TimeoutError';

interface GatewayRequest extends RequestInit {
  headers: Record<string, string>;
}

/**
 * Gives the request up, and its connection with it, unless `read` is done with the answer in time. By themselves
 * Android and browsers wait for ever. Nothing of the answer stays in the HTTP cache, unless the request has a `cache` of its own.
 */
export async function fetchWithin<Result>(
  millis: number,
  url: string,
  request: GatewayRequest,
  read: (response: Response) => Result | Promise<Result>,
): Promise<Result> {
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), millis);
  request.signal?.addEventListener('abort', () => end.abort());
  try {
    const askedAt = Date.now();
    const answer = await fetch(url, { ...unstored(request), signal: end.signal });
    // A cache on the way may answer anything else, with the `Date` of long ago.
    if (request.method === 'POST') compareClocks(answer, askedAt);
    return await read(answer);
  } catch (error) {
    const isLate = end.signal.aborted && !request.signal?.aborted;
    throw isLate ? new TimeoutError(`No answer in ${millis} ms`) : error;
  } finally {
    clearTimeout(timer);
  }
}

/** Browsers go by the option, phones by the header. */
function unstored(request: GatewayRequest): GatewayRequest {
  if (request.cache) return request;
  return { ...request, cache: 'no-store', headers: { ...request.headers, 'Cache-Control': 'no-store' } };
}
