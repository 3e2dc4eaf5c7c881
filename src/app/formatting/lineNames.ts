import { hasField } from '@/app/lists/lists';
import { i18n } from '@/localisation/v2/i18n';
import { capitalizeFirstLetter } from './texts';

/** "Tram 2". */
export function formatToLineTransportString(lineName: string, transportType: string): string {
  return `${capitalizeFirstLetter(transportTypeText(transportType))} ${lineName}`;
}

/** "Sprinter", or "Train" for a train without a known formula; with the prefix before it. */
export function formatToTrainLineTransportString(
  transportType: string,
  productFormula?: string,
  prefix?: string,
): string {
  const formulas = i18n.productFormula;
  const name =
    productFormula && hasField(productFormula, formulas) ? formulas[productFormula] : transportTypeText(transportType);
  return prefix ? `${prefix} ${name}` : name;
}

/** "Tram"; "Line" for a type without a name of its own. */
export function transportTypeText(transportType: string): string {
  const texts = i18n.lineTransportType;
  return hasField(transportType, texts) ? texts[transportType] : texts.Unknown;
}
