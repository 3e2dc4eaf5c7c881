import { someCause } from './someCause';

/** Whether the gateway has understood the request and said no, as it would to the same one a moment later. */
export function isRefusal(failure: unknown): boolean {
  // Without an answer there is no status, or it is 0.
  return someCause(failure, ({ status }) => typeof status === 'number' && status >= 400 && status < 500);
}
