import { RequestError } from '@/app/gateway/RequestError';

/** Any failure of a ticketing request. One that got no answer has status 0 and no message. */
export class MultiTicketingError extends RequestError {
  override name = 'MultiTicketingError';
  readonly errorCode: number;

  constructor(failure: unknown) {
    const { status = 0, body } = failure instanceof RequestError ? failure : {};
    const { message, errorCode } = (body ?? {}) as { message?: string; errorCode?: number };
    super(message ?? '', status, body);
    this.errorCode = errorCode || 0;
    this.cause = failure;
  }
}
