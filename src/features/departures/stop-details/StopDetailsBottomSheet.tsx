import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { lumoraStyles, spinnerStyles } from '@/design-system/style/placeStyles';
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

function Body({ stopDetails }: Props) {
  if (stopDetails.isPending) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (stopDetails.isSuccess) return <StopDetailsView {...stopDetails.data} />;
  const { networkError, genericError } = i18n.departures.stopDetails.stop;
  const texts = isNetworkError(stopDetails.error) ? networkError : genericError;
  return <LumoraCard type="oeps" {...texts} style={lumoraStyles.cardWithMargin} />;
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.clearBlue },
  header: { paddingHorizontal: styleConsts.spacing16, paddingBottom: styleConsts.spacing8 },
});
