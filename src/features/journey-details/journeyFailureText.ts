import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';

/** Why a journey couldn't be asked for. */
export function journeyFailureText(error: unknown): string {
  if (isNetworkError(error)) return i18n.planner.journeyList.errors.NetworkError;
  const { message, secondaryMessage } = i18n.planner.journey.detailsError;
  return `${message} ${secondaryMessage}`;
}
