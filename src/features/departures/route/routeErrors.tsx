import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  linePlanningNumber: string;
}

export function DepartureRouteLumora(props: Props) {
  return <RouteLumora {...props} {...i18n.departures.departureRouteError} testID="departure-route-lumora" />;
}

export function LineRouteLumora(props: Props) {
  return <RouteLumora {...props} {...i18n.departures.lineRouteError} testID="line-route-lumora" />;
}

function RouteLumora({
  linePlanningNumber,
  message,
  ...card
}: Props & { message: string; secondaryMessage: string; testID: string }) {
  return (
    <LumoraCard
      {...card}
      type="oeps"
      message={formatString(message, { linePlanningNumber })}
      style={lumoraStyles.cardWithMargin}
    />
  );
}
