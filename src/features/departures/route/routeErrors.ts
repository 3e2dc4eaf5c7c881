import type { DepartureRouteOptions, LineRouteOptions } from '@/app/navigation/lineOptions';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

// By the line's name: the number by which the operator plans it means nothing to a traveller.

export function departureRouteError({ lineName }: DepartureRouteOptions) {
  const { message, secondaryMessage } = i18n.departures.departureRouteError;
  const values = { linePlanningNumber: lineName };
  return { message: formatString(message, values), secondaryMessage, testID: 'departure-route-lumora' };
}

export function lineRouteError({ lineName }: LineRouteOptions) {
  const { message, secondaryMessage } = i18n.departures.lineRouteError;
  const values = { linePlanningNumber: lineName };
  return { message: formatString(message, values), secondaryMessage, testID: 'line-route-lumora' };
}
