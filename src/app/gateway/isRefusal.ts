import { someCause } from './someCause';

/** Too late, too early, or one too many right now: the same request may be taken a moment later. */
const passingRefusals = [408, 425, 429];

/** Whether the gateway has understood the request and said no, as it would to the same one a moment later. */
export function isRefusal(failure: unknown): boolean {
  return someCause(failure, ({ status }) => {
    // Without an answer there is no status, or it is 0.
    return typeof status === 'number' && status >= 400 && status < 500 && !passingRefusals.includes(status);
  });
}
