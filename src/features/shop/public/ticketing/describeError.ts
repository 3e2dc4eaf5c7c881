import { toPlainError } from '@/app/store/toPlainError';
import { i18n } from '@/localisation/v1/i18n';
import { i18n as i18nV2 } from '@/localisation/v2/i18n';

/** What to tell the traveller of a failure of either ticketing back office; possibly nothing. */
export function describeError(error: unknown, fallback?: string): string {
  const { resultCode, resultDescription, errorCode, status, message } = toPlainError(error);
  const texts: Record<string, string | undefined> = i18n.errors.amyyon;
  const isAmyyonError = resultCode !== undefined;

  const ofCode = texts[String(resultCode ?? errorCode)];
  if (ofCode) return ofCode;
  if (isAmyyonError && status === 500) return i18n.errors.amyyon.internalServerError;
  return resultDescription || fallback || message;
}

/** No back office has said no: the request or its answer got lost, and the same request may well succeed. */
export function isUnanswered(error: unknown): boolean {
  return !toPlainError(error).status;
}

/** As `describeError`, but never empty, and never a network library's own words. */
export function explainError(error: unknown): string {
  const { networkError, default: general } = i18nV2.errorMessage;
  if (isUnanswered(error)) return `${networkError.message} ${networkError.secondaryMessage}`;
  const apology = `${general.message} ${general.secondaryMessage}`;
  const isAmyyonError = toPlainError(error).resultCode !== undefined;
  // Without a description, the message of Amyyon's error is only its status and code.
  return describeError(error, isAmyyonError ? apology : undefined) || apology;
}
