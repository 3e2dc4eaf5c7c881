import { sayTime } from '@/app/formatting/spokenTimes';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { i18n as olderTexts } from '@/localisation/v1/i18n';
import { i18n } from '@/localisation/v2/i18n';
import { getDurationAndStopoversText } from '../legs/describeLeg';
import { getLegSummaryText } from '../legs/getLegSummaryText';
import { toLegDescription } from '../legs/legDescription';

/** A card of the leg screen in words, for a screen reader. */
export function sayLegCard(leg: JourneyLeg, isFinalDestination: boolean): string {
  const { datetime, realDatetime, displayName } = isFinalDestination ? leg.arrival : leg.departure;
  const { endpoint } = olderTexts.components.travelLeg;
  const parts = [
    isFinalDestination ? endpoint : getLegSummaryText(leg),
    displayName,
    sayTime(datetime, realDatetime),
    !isFinalDestination && leg.specialLegAction === 'None' && getDurationAndStopoversText(toLegDescription(leg)),
    leg.isCancelled && i18n.planner.journeyLeg.cancelled,
  ];
  return parts.filter(Boolean).join(', ');
}
