/*
 * Sorts failures of any shape into what the app can show or keep. One path yields the name of a
 * text, with default as the last resort; the other yields an error in the form of the travel
 * information. Both accept unknown values, null included.
 */
import {
  type TravelInformationError,
  travelInformationErrorTypes,
} from '@/app/travel-information/travelInformationError';
import { i18n } from '@/localisation/v2/i18n';
import { CurrentLocationUnavailableError } from '../places/CurrentLocationUnavailableError';

/** Names the text that tells a traveller why planning failed. */
type TravelErrorMessageType = keyof typeof i18n.planner.journeyList.errors;

export function getTravelErrorMessageType(error: unknown): TravelErrorMessageType {
  if (error instanceof CurrentLocationUnavailableError) return 'CurrentLocationUnavailable';
  if (typeof error !== 'object' || error === null) return 'default';
  const { message, errorType } = error as Partial<Record<keyof TravelInformationError, unknown>>;
  // Comes before the error type, so { message: 'NETWORK error', errorType: 'Unknown' } still
  // counts as a network failure.
  if (typeof message === 'string' && message.toLowerCase() === 'network error') return 'NetworkError';
  return isMessageType(errorType) ? errorType : 'default';
}

export function isNetworkError(error: unknown): boolean {
  return getTravelErrorMessageType(error) === 'NetworkError';
}

/** Failures that are kept and shown later all take the client's form. */
export function mapToTravelInformationError(error: unknown): TravelInformationError {
  // An error already in the right form keeps its identity and details; other values are kept as
  // JSON text in the message.
  if (isTravelInformationError(error)) return error;
  return { errorType: 'Unknown', message: JSON.stringify(error) ?? '', httpStatusCode: '', stackTrace: null };
}

/**
 * The text table itself is the list of valid names, so an error type gets its own text as soon as
 * one is added under its name.
 */
function isMessageType(errorType: unknown): errorType is TravelErrorMessageType {
  return typeof errorType === 'string' && Object.hasOwn(i18n.planner.journeyList.errors, errorType);
}

function isTravelInformationError(error: unknown): error is TravelInformationError {
  if (typeof error !== 'object' || error === null) return false;
  const { message, errorType } = error as Partial<TravelInformationError>;
  return typeof message === 'string' && travelInformationErrorTypes.some((known) => known === errorType);
}
