import { capitalizeFirstLetter } from '@/app/formatting/texts';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { describeLeg, getDirectionText } from './describeLeg';
import { toLegDescription } from './legDescription';

/** The leg in one line: "Tram 7 to Kade", "Walk 5 min.". */
export function getLegSummaryText(leg: JourneyLeg): string {
  const description = toLegDescription(leg);
  const { kind, title, appendix } = describeLeg(description);
  const end = kind === 'other' ? capitalizeFirstLetter(getDirectionText(description)) : appendix;
  return capitalizeFirstLetter([title, end].filter(Boolean).join(' '));
}
