/*
 * Adds the back office's own result code and description, read from the body of the answer, to the
 * gateway's error. Without a body the code is 0.
 */
import { RequestError } from '@/app/gateway/RequestError';

export interface AmyyonResultDto {
  Resultcode?: number;
  ResultDescription?: string;
}

export class AmyyonApiError extends RequestError {
  override name = 'AmyyonApiError';
  readonly httpStatusCode: number;
  readonly resultCode: number;
  readonly resultDescription: string;

  constructor({ status, body }: Pick<RequestError, 'status' | 'body'>) {
    const { Resultcode, ResultDescription } = (body ?? {}) as AmyyonResultDto;
    // A status of 500 without a body gives "HTTP[500] ERROR[0]: ".
    super(ResultDescription || `HTTP[${status}] ERROR[${Resultcode || 0}]: `, status, body);
    this.httpStatusCode = status;
    this.resultCode = Resultcode || 0;
    this.resultDescription = ResultDescription ?? '';
  }
}
