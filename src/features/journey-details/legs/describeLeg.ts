import { isNumber } from '@/app/formatting/numbers';
import { getQuantityString } from '@/app/formatting/texts';
import { hasField, notEmpty } from '@/app/lists/lists';
import type { TransportType } from '@/app/travel-information/transportType';
import {
  isMaasTransportType,
  isPrivateTransportType,
  isPublicTransportType,
} from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import type { LegDescription } from './legDescription';

interface LegTexts {
  /** A ride has stopovers, a direction and a crowd. */
  kind: 'ownOrShared' | 'ride' | 'other';
  title: string;
  appendix?: string;
}

export function describeLeg(leg: LegDescription): LegTexts {
  const { transportType: type, operatorName } = leg;
  if (isPrivateTransportType(type) || isMaasTransportType(type)) {
    const { legAction } = i18n.planner.journeyLeg;
    const title = leg.specialAction === 'None' ? typeWord(type) : legAction[leg.specialAction];
    return { kind: 'ownOrShared', title: joinStrings(title), appendix: duration(leg) };
  }
  if (type === 'Train') {
    const title = joinStrings(operatorName, leg.transportTypeDescription || i18n.transportType.Train);
    return { kind: 'ride', title, appendix: getDirectionText(leg) };
  }
  if (isPublicTransportType(type)) {
    const word = hasField(type, i18n.lineTransportType) ? i18n.lineTransportType[type] : typeWord(type);
    return { kind: 'ride', title: joinStrings(operatorName, word, leg.lineName), appendix: getDirectionText(leg) };
  }
  const word = type === 'Unknown' ? undefined : typeWord(type);
  return { kind: 'other', title: joinStrings(operatorName, word), appendix: duration(leg) };
}

/** "12 min. (3 stopovers)" */
export function getDurationAndStopoversText(leg: LegDescription): string | undefined {
  const { numberOfStopovers: count } = leg;
  const stopovers = isNumber(count) ? `${count} ${getQuantityString(i18n.planner.stopover, count)}` : undefined;
  const time = duration(leg);
  return time && stopovers ? `${time} (${stopovers})` : (time ?? stopovers);
}

function duration({ durationInMinutes }: LegDescription): string | undefined {
  return isNumber(durationInMinutes) ? `${durationInMinutes} ${i18n.time.minutes.abbreviated}` : undefined;
}

/** "to Kade" */
export function getDirectionText({ destination }: LegDescription): string | undefined {
  return destination ? `${i18n.general.direction.toLowerCase()} ${destination}` : undefined;
}

export function getPlatformString(type: TransportType): string {
  return type === 'Train' ? i18n.planner.platform.train : i18n.planner.platform.regular;
}

export function typeWord(type: string): string | undefined {
  return hasField(type, i18n.transportType) ? i18n.transportType[type] : undefined;
}

function joinStrings(...parts: (string | undefined)[]): string {
  return parts.filter(notEmpty).join(' ');
}
