import { RequestError } from '@/app/gateway/RequestError';
import type { ErrorDto } from './emvDtos';

/** Every failure of the bank-card service. */
export class EmvError extends Error {
  override name = 'EmvError';
}

/** The back office has said no, in words that are meant for the traveller. */
export class EmvRefusal extends EmvError {}

/** An answer of the back office can't be read. */
export class MapError extends EmvError {}

export function mapToEmvError(failure: unknown): EmvError {
  if (typeof failure === 'string') return new EmvError(failure);
  if (!(failure instanceof Error)) return new EmvError('Unknown error');
  if (!(failure instanceof RequestError)) return new EmvError(failure.message, { cause: failure });
  if (isErrorDto(failure.body)) return new EmvRefusal(failure.body.message ?? '', { cause: failure });
  return new EmvError(`Error response status code: ${failure.status}, message: ${failure.message}`, { cause: failure });
}

export function getEmvErrorMessage(error: unknown): string {
  return mapToEmvError(error).message;
}

function isErrorDto(body: unknown): body is ErrorDto {
  return typeof body === 'object' && body !== null && 'message' in body;
}
