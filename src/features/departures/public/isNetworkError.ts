/*
 * Tells whether the planner's sorting of travel errors puts an error under 'NetworkError'.
 */
import { getTravelErrorMessageType } from '@/features/planner/public/planning/travelErrors';

export function isNetworkError(error: unknown): boolean {
  return getTravelErrorMessageType(error) === 'NetworkError';
}
