import { fetchWithin } from '../gateway/fetchWithin';
import { RequestError } from '../gateway/RequestError';
import type { Shape } from './Shape';
import { TravelInformationFailure, travelInformationErrorTypes } from './travelInformationError';

/** What the client tells of its requests. */
interface SharedServicesLogger {
  onConfigure(baseURL: string): void;
  onParseError(error: unknown): void;
  onRequestFulfilled(request: { url: string }): void;
  /** No answer came. */
  onRequestRejected(failure: { message: string }): void;
  onResponseFulfilled(response: { status: number; config: { url: string } }): void;
  onResponseRejected(failure: { config?: { url: string }; response?: { status: number } }): void;
}

interface SharedServicesSettings {
  baseURL: string;
  headers: Record<string, string>;
  timeoutMillis: number;
  /** Answers are taken as they come; there is no stricter reading yet. */
  isSafeParseAsyncDisabled?: boolean;
  logger?: SharedServicesLogger;
}

let settings: SharedServicesSettings | undefined;

export function configureVelunoSharedServices(newSettings: SharedServicesSettings) {
  settings = newSettings;
  settings.logger?.onConfigure(settings.baseURL);
}

/**
 * Asks the travel-information office of the gateway; every failure is a `TravelInformationFailure`. The signal ends a
 * question whose answer is no longer needed.
 */
export async function ask<Answer>(
  question: string,
  argument: unknown,
  hasShape: Shape,
  signal?: AbortSignal,
): Promise<Answer> {
  if (!settings) throw new TravelInformationFailure('Unknown', 'The travel-information client is not configured');
  const { baseURL, headers, timeoutMillis, logger } = settings;
  const url = `${baseURL}/travel-information/${question}`;
  const request = {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/json' },
    body: JSON.stringify(argument ?? {}),
    signal,
  };

  try {
    logger?.onRequestFulfilled({ url });
    const [response, text] = await fetchWithin(
      timeoutMillis,
      url,
      request,
      async (answer) => [answer, await answer.text()] as const,
    );
    if (!response.ok) {
      logger?.onResponseRejected({ config: { url }, response: { status: response.status } });
      throw readFailure(text, response.status);
    }
    logger?.onResponseFulfilled({ status: response.status, config: { url } });
    return readAnswer<Answer>(text, hasShape, logger);
  } catch (error) {
    if (error instanceof TravelInformationFailure) throw error;
    const failure = new TravelInformationFailure('NetworkError', 'Network Error', '', { cause: error });
    logger?.onRequestRejected(failure);
    throw failure;
  }
}

function readAnswer<Answer>(text: string, hasShape: Shape, logger?: SharedServicesLogger): Answer {
  try {
    const answer = JSON.parse(text);
    if (!hasShape(answer)) throw new Error('The answer has another shape');
    return answer;
  } catch (error) {
    logger?.onParseError(error);
    throw new TravelInformationFailure('Unknown', 'The answer could not be read', '200');
  }
}

function readFailure(text: string, status: number): TravelInformationFailure {
  const httpStatusCode = status === 404 ? 'NotFound' : String(status);
  const body = parseRecord(text);
  const errorType = travelInformationErrorTypes.find((type) => type === body?.errorType) ?? 'Unknown';
  const message = typeof body?.message === 'string' ? body.message : `Request failed with status code ${status}`;
  const cause = new RequestError(message, status);
  return new TravelInformationFailure(errorType, message, httpStatusCode, { cause });
}

function parseRecord(text: string): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' ? (value as Record<string, unknown> | null) : null;
  } catch {
    return null;
  }
}
