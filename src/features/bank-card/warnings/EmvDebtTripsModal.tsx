/*
 * Shows what is owed on one card: the total, a link to pay it and the trips concerned, day by day.
 * The route brings the xBot, with which the debt is loaded, and a bearerName that is only handed
 * on to the trips. Loading, failure and the absence of a debt each return early, so the page
 * itself can count on an amount above zero.
 */
import type { RouteProp } from '@react-navigation/native';
import { toEuro } from '@/app/formatting/money';
import type { RootRoutes } from '@/app/navigation/routes';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Markdown } from '@/design-system/markdown/Markdown';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { useEmvDebtQuery } from '../public/trips/emvQueries';
import { TripsByDate } from '../trips/TripsByDate';
import { BearerDebtTripView } from './BearerDebtTripView';
import { WarningPage } from './WarningPage';

export function EmvDebtTripsModal({ route }: { route: RouteProp<RootRoutes, 'emvDebtTripsModal'> }) {
  const { xBot, bearerName } = route.params.options;
  const { data: debt, isPending, refetch } = useEmvDebtQuery(xBot);
  const { trips: texts, fulfillDebtUrl } = i18n.emv.debt;
  // Used in two places: in place of the page when nothing is owed, and inside it when a debt comes
  // without trips.
  const notFound = <LumoraCard type="oeps" {...texts.notFound} style={lumoraStyles.cardWithMargin} />;

  // This check has to be first, since there is no data during loading either and the next line
  // would report a failure.
  if (isPending) return <LoadingScreen />;
  if (!debt) return <LoadFailure {...texts.notFound} onRetry={refetch} style={lumoraStyles.cardWithMargin} />;
  if (debt.debtInCents <= 0) return notFound;

  // Despite its name, the placeholder receives the formatted amount in euros and not the number of
  // cents.
  const description = formatString(texts.description, { debtInCents: toEuro(debt.debtInCents, true) });
  return (
    <WarningPage
      title={texts.title}
      description={<Markdown markdownStyle={markdownStyles.withoutParagraphMargins}>{description}</Markdown>}
      link={{ text: texts.fulfillDebtButton.text, address: fulfillDebtUrl }}
    >
      {debt.relatedTrips.length === 0 && notFound}
      <TripsByDate
        trips={debt.relatedTrips}
        drawTrip={(trip) => <BearerDebtTripView trip={trip} bearerName={bearerName} hideCkiCkoInfo />}
      />
    </WarningPage>
  );
}
