/*
 * Builds one line of speech from a journey. sayJourney gathers the parts in the order in which
 * they are heard, and sentence drops those that are false or empty and joins the rest. The
 * duration comes from shownDuration, so it agrees with real times where they are known.
 */
import { toEuro } from '@/app/formatting/money';
import { sayDuration, sayTime } from '@/app/formatting/spokenTimes';
import { getQuantityString } from '@/app/formatting/texts';
import type { Journey } from '@/app/travel-information/journey';
import { i18n } from '@/localisation/v2/i18n';
import { shownDuration } from './journeyTimes';
import { getOccupancyAccessibilityLabel } from './occupancy';

/** A journey in words, for a screen reader: it sees neither red nor what is struck through. */
export function sayJourney(journey: Journey): string {
  const { journeyList } = i18n.planner;
  const departure = `${i18n.general.departure} ${sayTime(journey.departureDatetime, journey.departureRealDatetime)}`;
  const arrival = `${i18n.general.arrival} ${sayTime(journey.arrivalDatetime, journey.arrivalRealDateTime)}`;
  // A cancelled journey returns here, so no duration, price or crowding is told for it.
  if (journey.isCancelledJourney) return sentence(journeyList.cancelled, departure, arrival);

  const { fareInfo, wheelchairAccessibility } = journey;
  // Legs with a special action are left out. If no leg remains, their part is empty and leaves no
  // stray full stop.
  return sentence(
    journey.isChangedJourney && journeyList.alternative,
    departure,
    arrival,
    sayDuration(shownDuration(journey).minutes),
    sayChanges(journey.numberOfChanges),
    toEuro(fareInfo?.fullPriceEuroCents, true),
    wheelchairAccessibility === 'Accessible' && i18n.departures.stopDetails.wheelchairAccessible.text,
    getOccupancyAccessibilityLabel(journey.crowdingIndicator),
    journey.legs
      .filter(({ specialLegAction }) => specialLegAction === 'None')
      .map(sayLeg)
      .join(', '),
  );
}

export function sayChanges(count: number | null | undefined): string {
  const { none, singular, plural } = i18n.planner.changes;
  // Zero and an unknown count both give the text for no changes.
  return count ? `${count} ${getQuantityString({ singular, plural }, count)}` : none;
}

function sayLeg({ modalityModel, durationInMinutes }: Journey['legs'][number]): string {
  // The trim takes away the space that would remain after the name if the duration has no text.
  return `${modeName(modalityModel.transportType)} ${sayDuration(durationInMinutes)}`.trim();
}

function modeName(type: string): string {
  // The line names are spread last, so they win where both tables have the same key.
  const names: Record<string, string> = { ...i18n.transportType, ...i18n.lineTransportType };
  return names[type] ?? i18n.transportType.Unknown;
}

function sentence(...parts: (string | false)[]): string {
  return parts.filter(Boolean).join('. ');
}
