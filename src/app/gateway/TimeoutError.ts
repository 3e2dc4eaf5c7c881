/** No answer came in the time that a request has. */
export class TimeoutError extends Error {
  override name = 'TimeoutError';
}
