import { someCause } from './someCause';

/** Whether no answer came in the time that a request has. */
export function isTimeout(failure: unknown): boolean {
  return someCause(failure, ({ name }) => name === 'TimeoutError');
}
