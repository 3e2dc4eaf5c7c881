import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Spinner } from '@/design-system/spinner/Spinner';
import { lumoraStyles, spinnerStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { formatPeriod, type Period } from '../period/Period';
import type { Bearer } from '../public/bearers/Bearer';
import { getPhysicalBearerType } from '../public/bearers/bearerTypeWords';
import { BearerTripView } from '../trips/BearerTripView';
import { TripsByDate } from '../trips/TripsByDate';
import { useTravelHistory } from './useTravelHistory';

interface Props {
  bearer: Bearer;
  period: Period;
  attempt: number;
}

export function TravelHistoryList({ bearer, period, attempt }: Props) {
  const {
    data: trips,
    isError,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
  } = useTravelHistory(bearer, period, attempt);
  const { generalError, noHistoryFound, loadMoreButton } = i18n.screens.emv.myBearers.history;

  if (isError) return <Notice message={generalError} testID="lumora-general-error" />;
  if (!trips) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (trips.length === 0) {
    const values = { bearerType: getPhysicalBearerType(bearer.type), bearerName: bearer.name, ...formatPeriod(period) };
    return <Notice message={formatString(noHistoryFound, values)} testID="lumora-no-history" />;
  }

  return (
    <>
      <TripsByDate trips={trips} drawTrip={(trip) => <BearerTripView trip={trip} />} />
      {hasNextPage && (
        <View style={styles.more}>
          <TextButton
            variant="primary"
            text={loadMoreButton}
            isLoading={isFetchingNextPage}
            onPress={() => fetchNextPage()}
            testID="load-more-button"
          />
        </View>
      )}
    </>
  );
}

function Notice({ message, testID }: { message: string; testID: string }) {
  return <LumoraCard type="oeps" message={message} style={lumoraStyles.cardWithMargin} testID={testID} />;
}

const styles = StyleSheet.create({
  more: { minHeight: 60, justifyContent: 'flex-end', paddingHorizontal: styleConsts.spacing16 },
});
