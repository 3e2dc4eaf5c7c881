/*
 * Shows the trips found for the payment, so that the traveller can recognise them before saving
 * the card.
 */
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import type { Trip } from '../public/trips/Trip';
import { FormHeader, FormPage } from '../sheet/form';
import { BearerTripView } from '../trips/BearerTripView';
import { TripsByDate } from '../trips/TripsByDate';

export function EMVOnboardingStep05ConfirmTransaction({ trips, confirm }: { trips: Trip[]; confirm(): void }) {
  const { confirmTransaction: texts, button } = i18n.components.emvOnboarding;
  // Only two trips or more are counted in the title. One trip and none share the other title, so a
  // payment without trips can be confirmed as well.
  const title =
    trips.length >= 2 ? formatString(texts.recentTrips, { tripsCount: trips.length }) : texts.mostRecentTrip;
  return (
    <FormPage button={{ text: button.saveCard, onPress: confirm }}>
      <FormHeader title={title} />
      <TripsByDate trips={trips} drawTrip={(trip) => <BearerTripView trip={trip} />} />
    </FormPage>
  );
}
