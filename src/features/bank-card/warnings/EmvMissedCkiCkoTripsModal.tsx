/*
 * Shows a card's trips with a missed check-in or check-out, below an explanation and a link to the
 * refund page. Only the first load takes over the whole screen. After that QueryView deals with
 * failure and an empty list inside the page, so the refund link stays within reach.
 */
import type { RouteProp } from '@react-navigation/native';
import type { RootRoutes } from '@/app/navigation/routes';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { useEmvMissedCkiCkoQuery } from '../public/trips/emvQueries';
import { BearerTripView } from '../trips/BearerTripView';
import { TripsByDate } from '../trips/TripsByDate';
import { WarningPage } from './WarningPage';

export function EmvMissedCkiCkoTripsModal({ route }: { route: RouteProp<RootRoutes, 'emvMissedCkiCkoTripsModal'> }) {
  const query = useEmvMissedCkiCkoQuery(route.params.options.xBot);
  const { trips: texts, refundUrl } = i18n.emv.missedCkiCko;

  if (query.isPending) return <LoadingScreen />;
  // QueryView gets just the list of trips, and the same text serves for a failure and for no
  // trips. The trips hide their own refund link because the one at the top opens the same address.
  return (
    <WarningPage
      title={texts.title}
      description={<Text>{texts.description}</Text>}
      link={{ text: texts.refundButton.text, address: refundUrl }}
    >
      <QueryView
        query={withData(query, query.data?.trips)}
        failure={texts.notFound}
        nothing={texts.notFound}
        style={lumoraStyles.cardWithMargin}
      >
        {(trips) => <TripsByDate trips={trips} drawTrip={(trip) => <BearerTripView trip={trip} hideCkiCkoInfo />} />}
      </QueryView>
    </WarningPage>
  );
}
