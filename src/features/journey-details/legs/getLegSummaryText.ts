import { hasField, notEmpty } from '@/app/formatting/lists';
import { isNumber } from '@/app/formatting/numbers';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import type { JourneyLeg } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';
import {
  isMaasTransportType,
  isPrivateTransportType,
  isPublicTransportType,
} from '@/features/planner/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';

/** The leg in one line: "Tram 7 to Kade", "Walk 5 min.". */
export function getLegSummaryText(leg: JourneyLeg): string {
  const type = leg.modalityModel.transportType;
  if (isPrivateTransportType(type) || isMaasTransportType(type)) return join(actionOf(leg), durationOf(leg));
  if (type === 'Train')
    return join(leg.operatorName, leg.modalityModel.name || i18n.transportType.Train, directionOf(leg));
  if (isPublicTransportType(type)) return join(leg.operatorName, lineWord(type), leg.linePublicName, directionOf(leg));
  return join(
    leg.operatorName,
    type === 'Unknown' ? undefined : typeWord(type),
    capitalizeFirstLetter(directionOf(leg)) || undefined,
  );
}

function actionOf({ specialLegAction, modalityModel }: JourneyLeg): string | undefined {
  return specialLegAction === 'None'
    ? typeWord(modalityModel.transportType)
    : i18n.planner.journeyLeg.legAction[specialLegAction];
}

function durationOf({ durationInMinutes }: JourneyLeg): string | undefined {
  return isNumber(durationInMinutes) ? `${durationInMinutes} ${i18n.time.minutes.abbreviated}` : undefined;
}

function directionOf({ destination }: JourneyLeg): string | undefined {
  return destination ? `${i18n.general.direction.toLowerCase()} ${destination}` : undefined;
}

function lineWord(type: TransportType): string | undefined {
  return hasField(type, i18n.lineTransportType) ? i18n.lineTransportType[type] : typeWord(type);
}

function typeWord(type: TransportType): string | undefined {
  return hasField(type, i18n.transportType) ? i18n.transportType[type] : undefined;
}

function join(...parts: (string | null | undefined)[]): string {
  return capitalizeFirstLetter(parts.filter(notEmpty).join(' '));
}
