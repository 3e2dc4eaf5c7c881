/*
 * Holds the state of the wizard that links a card: the current step and the result of the payment
 * lookup. A lookup goes through `completeLookup`, which either asks to confirm a new card or ends
 * at once for a known one. `saveBearer` stores the new card and then ends the wizard.
 */
import { useEffect, useState } from 'react';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import type { Bearer } from '../public/bearers/Bearer';
import { EmvStoreWrapper } from '../public/bearers/EmvStoreWrapper';
import type { EMVOnboardingStep } from '../public/EMVOnboardingStep';
import type { TransactionTravelDetails } from '../public/trips/Trip';

export type Wizard = ReturnType<typeof useWizard>;

/** Where the traveller is in the linking of a card, and what the lookup of the payment has found. */
export function useWizard(initialStep: EMVOnboardingStep) {
  const cards = useService(EmvStoreWrapper);
  const reminders = useService(LocalNotificationsService);
  const analytics = useService(AnalyticsService);
  const [step, goTo] = useState(initialStep);
  const [found, setFound] = useState<{ details: TransactionTravelDetails; isNewBearer: boolean }>();
  // `useState` reads `initialStep` on the first render only, so this effect moves a mounted wizard
  // when the prop changes. `found` is kept.
  useEffect(() => goTo(initialStep), [initialStep]);

  function completeLookup(details: TransactionTravelDetails) {
    const isNewBearer = !cards.getBearerByXBot(details.xBot);
    setFound({ details, isNewBearer });
    goTo(isNewBearer ? 'confirmTransactionDetails' : 'success');
  }

  async function saveBearer(bearer: Bearer) {
    // When this rejects, nothing below runs: the reminder stays, no card is reported and the step
    // doesn't change.
    await cards.addBearer(bearer);
    // It would ask for what has just been done.
    reminders.cancelEmvLinkSFRIDNotification().catch((error) => Log.error(error, 'Could not take back a reminder'));
    analytics.report('EMV/CardAdded', { event: { category: 'EMV', action: 'CardAdded' } });
    goTo('success');
  }

  return { step, found, goTo, completeLookup, saveBearer };
}
