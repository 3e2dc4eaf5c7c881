/*
 * Lists the trips made with one bank card in a period, a page at a time. `useTravelHistory` joins
 * the loaded pages into one list of trips, and `QueryView` gets that list with the texts for a
 * failure and for an empty history. `TripsByDate` lays out the trips, and the button below them
 * asks for the next page as long as there is one.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { QueryView } from '@/design-system/query-view/QueryView';
import { lumoraStyles } from '@/design-system/style/placeStyles';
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
  /**
   * Part of the query key, so another number starts a new query even for the same card and period.
   */
  attempt: number;
}

export function TravelHistoryList({ bearer, period, attempt }: Props) {
  // `isLoadingError` is set only when the first load failed, `isFetchNextPageError` when a further
  // page did. A failed refetch of pages already here sets neither.
  const { data, refetch, isLoadingError, isFetchNextPageError, hasNextPage, isFetchingNextPage, fetchNextPage } =
    useTravelHistory(bearer, period, attempt);
  const { generalError, noHistoryFound, loadMoreButton } = i18n.screens.emv.myBearers.history;
  // Fills the places in the text for an empty history; the spread adds what `formatPeriod` makes
  // of the period.
  const values = { bearerType: getPhysicalBearerType(bearer.type), bearerName: bearer.name, ...formatPeriod(period) };

  return (
    <QueryView
      // A page that is missing would leave a gap. What is only looked at again stays.
      query={{ data, refetch, isError: isLoadingError || isFetchNextPageError }}
      failure={{ message: generalError, testID: 'lumora-general-error' }}
      nothing={{ message: formatString(noHistoryFound, values), testID: 'lumora-no-history' }}
      mustBeFresh
      style={lumoraStyles.cardWithMargin}
    >
      {(trips) => (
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
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  more: { minHeight: 60, justifyContent: 'flex-end', paddingHorizontal: styleConsts.spacing16 },
});
