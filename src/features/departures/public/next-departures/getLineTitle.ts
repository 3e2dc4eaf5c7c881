/*
 * Makes the title of a line for a departure row and its spoken label. Trains have a formatter of
 * their own, which gets no line name.
 */
import { formatToLineTransportString, formatToTrainLineTransportString } from '@/app/formatting/lineNames';
import type { DepartureRouteOptions } from '@/app/navigation/lineOptions';

/**
 * Only the fields that a title needs, so a caller without a complete trip can ask for one as well.
 */
export type TitledLine = Pick<DepartureRouteOptions, 'lineName' | 'transportType' | 'productFormula' | 'operatorName'>;

/** "Tram 5"; a train goes by its operator and product. */
export function getLineTitle({ lineName, transportType, productFormula, operatorName }: TitledLine): string {
  return transportType === 'Train'
    ? formatToTrainLineTransportString(transportType, productFormula, operatorName)
    : formatToLineTransportString(lineName, transportType);
}
