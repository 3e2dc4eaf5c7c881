/*
 * Shows the details of one stop in a bottom sheet over the map. The query result comes in from
 * outside and feeds two places: the header with the stop's name card, and the body, which leaves
 * loading and failure to QueryView. StopDetailsView is drawn only with loaded details.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { Colors } from '@/design-system/colors/Colors';
import { QueryView } from '@/design-system/query-view/QueryView';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { isNetworkError } from '@/features/planner/public/planning/travelErrors';
import { i18n } from '@/localisation/v2/i18n';
import { StopCardHeader } from '../public/stops/StopCardHeader';
import { mapToStopControllerProps } from '../public/stops/StopControllerProps';
import { StopDetailsView } from './StopDetailsView';
import type { StopDetailsData } from './useStopDetailsQuery';

interface Props {
  stopDetails: UseQueryResult<StopDetailsData>;
}

export function StopDetailsBottomSheet({ stopDetails }: Props) {
  // Gives false until the query has succeeded, so the header never reads the stop from missing
  // data.
  const renderHeader = () =>
    stopDetails.isSuccess && (
      <StopCardHeader
        {...mapToStopControllerProps(stopDetails.data.stop)}
        iconStyle={iconSizeStyles.extraLarge}
        style={styles.header}
      />
    );
  return (
    <BottomSheet renderHeader={renderHeader} style={styles.sheet} testID="stop-details-bottom-sheet">
      <Body stopDetails={stopDetails} />
    </BottomSheet>
  );
}

/**
 * The failure text is chosen on every render, also while nothing has failed, so isNetworkError has
 * to accept the null that a query holds as its error until then. The loaded details are spread
 * into the view, whose props are therefore exactly StopDetailsData.
 */
function Body({ stopDetails }: Props) {
  const { networkError, genericError } = i18n.departures.stopDetails.stop;
  return (
    <QueryView
      query={stopDetails}
      failure={isNetworkError(stopDetails.error) ? networkError : genericError}
      mustBeFresh
      style={lumoraStyles.cardWithMargin}
    >
      {(details) => <StopDetailsView {...details} />}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.clearBlue },
  header: { paddingHorizontal: styleConsts.spacing16, paddingBottom: styleConsts.spacing8 },
});
