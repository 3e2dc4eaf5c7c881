/*
 * Builds the texts and test ids that the two route screens hand to their QueryView when a trip
 * cannot be shown. It returns plain objects and leaves the drawing to the view.
 */
import type { LineRouteOptions } from '@/app/navigation/lineOptions';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

type Line = Pick<LineRouteOptions, 'lineName'>;

export function departureRouteError(line: Line) {
  return { ...tellOf(line, i18n.departures.departureRouteError), testID: 'departure-route-lumora' };
}

export function lineRouteError(line: Line) {
  return { ...tellOf(line, i18n.departures.lineRouteError), testID: 'line-route-lumora' };
}

/**
 * The placeholder in the text is called linePlanningNumber, so the key must keep that name
 * although the line's name is filled in.
 */
function tellOf({ lineName }: Line, { message, secondaryMessage }: { message: string; secondaryMessage: string }) {
  // The number by which the operator plans a line means nothing to a traveller.
  return { message: formatString(message, { linePlanningNumber: lineName }), secondaryMessage };
}
