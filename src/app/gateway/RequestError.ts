export class RequestError extends Error {
  override name = 'RequestError';

  constructor(
    message: string,
    readonly status: number,
    readonly body?: unknown,
  ) {
    super(message);
  }
}
