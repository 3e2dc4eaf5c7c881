import { findCause } from './findCause';
import { RequestError } from './RequestError';

/** Whether the gateway has understood the request and said no, as it would to the same one a moment later. */
export function isRefusal(error: unknown): boolean {
  const status = findCause(error, RequestError)?.status;
  return status !== undefined && status < 500;
}
