import { capitalizeFirstLetter } from '@/app/formatting/texts';
import type { Fare, FareInfo } from '@/app/travel-information/fare';
import { i18n } from '@/localisation/v2/i18n';

export interface FareLine {
  priceInCents: number;
  isReduced: boolean;
  classType: Fare['fareClassType'];
}

export interface LegFareDetails {
  fromStopName: string;
  toStopName: string;
  operators: string[];
  fares: FareLine[];
}

const classOrder: Fare['fareClassType'][] = ['Second', 'First', 'Unknown'];

/** The parts of the journey whose ends are known, each with the prices that are known. */
export function mapToLegFaresDetails({ fareLegs }: FareInfo): LegFareDetails[] {
  return fareLegs
    .filter(({ fromStopName, toStopName }) => fromStopName && toStopName)
    .map(({ fromStopName, toStopName, operators, fares }) => ({
      fromStopName,
      toStopName,
      operators,
      fares: mapToLegsFareProps(fares),
    }));
}

function mapToLegsFareProps(fares: Fare[]): FareLine[] {
  return fares
    .flatMap(({ euroCents, isReduced, fareClassType }) =>
      typeof euroCents === 'number'
        ? [{ priceInCents: euroCents, isReduced: isReduced === true, classType: fareClassType }]
        : [],
    )
    .sort((a, b) => classOrder.indexOf(a.classType) - classOrder.indexOf(b.classType));
}

/** "Second class full price" */
export function getFareText({ classType, isReduced }: FareLine): string {
  const { reduced, full } = i18n.planner.journey.fares.tariff;
  return capitalizeFirstLetter(getFareClassText(classType) + (isReduced ? reduced : full));
}

function getFareClassText(classType: FareLine['classType']): string {
  const { first, second } = i18n.planner.journey.fares.classType;
  if (classType === 'Unknown') return '';
  return `${classType === 'First' ? first : second} `;
}
