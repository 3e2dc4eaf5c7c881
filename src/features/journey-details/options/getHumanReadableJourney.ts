/*
 * Writes a journey as text, one block per leg and a disclaimer at the end, with an empty line
 * between them. Each block names the ends, draws a line, and tells the way of travel and both
 * times.
 */
import { DateTime } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import { isPrivateTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import { getPlatformString, typeWord } from '../legs/describeLeg';

/** The journey as plain text, for a message or a calendar's notes. */
export function getHumanReadableJourney({ legs }: Pick<Journey, 'legs'>): string {
  return [...legs.map(writeLeg), i18n.planner.journey.disclaimerJourneyDetails].join('\n\n');
}

function writeLeg(leg: JourneyLeg): string {
  // A missing time leaves an empty line instead of dropping out, so a block keeps its five lines.
  return [
    `${leg.departure.displayName ?? ''} ➔ ${leg.arrival.displayName ?? ''}`,
    '-'.repeat(40),
    getHumanReadableTravelMode(leg),
    writeMoment(i18n.general.departure, leg.departureDatetime),
    writeMoment(i18n.general.arrival, leg.arrivalDatetime),
  ].join('\n');
}

function getHumanReadableTravelMode(leg: JourneyLeg): string {
  const type = leg.modalityModel.transportType;
  const platform = leg.calls[0]?.platform;
  // Own transport is told by its duration, rounded up: 4.2 minutes gives "Walk 5 min". Without a
  // duration, or with zero, it falls to the other list. A train goes without its line name, so an
  // IC from platform 5 reads "Train From Platform 5 To Duin".
  const details =
    isPrivateTransportType(type) && leg.durationInMinutes
      ? [`${Math.ceil(leg.durationInMinutes)} ${i18n.time.minutes.minutesShort}`]
      : [
          type !== 'Train' && leg.linePublicName,
          platform && `${i18n.general.from} ${getPlatformString(type)} ${platform}`,
          leg.destination && `${i18n.general.direction} ${leg.destination}`,
        ];
  // The parts that are absent are false, null or undefined here; the filter removes them before
  // the join, so no double spaces arise.
  return capitalizeFirstLetter([typeWord(type), ...details].filter(Boolean).join(' '));
}

function writeMoment(label: string, moment?: string | null): string {
  return moment ? `${label}: ${toLocalString(DateTime.fromISO(moment), DateTime.DATETIME_MED)}` : '';
}
