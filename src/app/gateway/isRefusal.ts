import { findCause } from './findCause';
import { RequestError } from './RequestError';

/** Whether the gateway has understood the request and said no, as it would to the same one a moment later. */
export function isRefusal(error: unknown): boolean {
  // Without an answer there is no status, or it is 0.
  const status = findCause(error, RequestError)?.status ?? 0;
  return status >= 400 && status < 500;
}
