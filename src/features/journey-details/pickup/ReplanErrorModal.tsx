/*
 * Shows that replanning failed, with one set of texts for a network error and another for whatever
 * else was thrown.
 */
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { OopsModal } from '../OopsModal';

export function ReplanErrorModal({ error, onClose }: { error: unknown; onClose(): void }) {
  const { networkError, genericError } = i18n.planner.journey.replanWithPickup.error;
  const texts = isNetworkError(error) ? networkError : genericError;
  return <OopsModal {...texts} onClose={onClose} testID="replan-error" closeTestID="close-button" />;
}
