/*
 * Draws cards for a route that cannot be shown: one for a departure, one for a line, and one for a
 * direction without trips. The first two differ in their texts and test id and share RouteLumora
 * for the rest. The third offers a way on, through a callback of the caller.
 */
import type { DepartureRouteOptions, LineRouteOptions } from '@/app/navigation/lineOptions';
import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { getLineTitle } from '../public/next-departures/getLineTitle';

export function DepartureRouteLumora({ line }: { line: DepartureRouteOptions }) {
  return (
    <RouteLumora lineName={line.lineName} {...i18n.departures.departureRouteError} testID="departure-route-lumora" />
  );
}

export function LineRouteLumora({ line }: { line: LineRouteOptions }) {
  return <RouteLumora lineName={line.lineName} {...i18n.departures.lineRouteError} testID="line-route-lumora" />;
}

/**
 * The message is taken apart from the other props because it is still a template; the secondary
 * message and test id go to the card unchanged.
 */
function RouteLumora({
  lineName,
  message,
  ...card
}: {
  /**
   * Fills the placeholder named linePlanningNumber in the message, so the two names differ on
   * purpose of the text, not of the value.
   */
  lineName: string;
  message: string;
  secondaryMessage: string;
  testID: string;
}) {
  return (
    <LumoraCard
      {...card}
      type="oeps"
      // The number by which the operator plans a line means nothing to a traveller.
      message={formatString(message, { linePlanningNumber: lineName })}
      style={lumoraStyles.cardWithMargin}
    />
  );
}

/** A night bus may leave the city and not come back. */
export function NoTripThisWay({ line, onSwapDirection }: { line: LineRouteOptions; onSwapDirection(): void }) {
  // The line is named by its full title in this message, whereas the error cards fill in just the
  // line name.
  const { noTripInDirection, swapDirectionsButton } = i18n.departures;
  return (
    <LumoraCard
      type="tip"
      message={formatString(noTripInDirection, { line: getLineTitle(line) })}
      style={lumoraStyles.cardWithMargin}
      testID="no-trip-this-way"
    >
      <LumoraButton variant="outline" text={swapDirectionsButton.accessibilityLabel} onPress={onSwapDirection} />
    </LumoraCard>
  );
}
