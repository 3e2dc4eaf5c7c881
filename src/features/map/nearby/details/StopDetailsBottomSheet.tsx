import { View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { NextDepartures } from '@/features/departures/public/next-departures/NextDepartures';
import { useUniqueNextDeparturesQuery } from '@/features/departures/public/next-departures/nextDepartureQueries';
import { StopCardHeader } from '@/features/departures/public/stops/StopCardHeader';
import { mapToStopControllerProps } from '@/features/departures/public/stops/StopControllerProps';
import { mapSheetStyles } from '../../mapSheets';
import { useMapContext } from '../state/MapContext';
import { isStop } from '../state/MapItem';
import { DetailSheet } from './DetailSheet';

export function StopDetailsBottomSheet() {
  const { selectedStop: stop } = useMapContext();
  return (
    <DetailSheet
      isOfKind={isStop}
      header={stop && <StopCardHeader {...mapToStopControllerProps(stop)} iconStyle={iconSizeStyles.extraLarge} />}
      testID="stop-details-bottom-sheet"
    >
      {stop && <Departures stopCode={stop.stopCode} />}
    </DetailSheet>
  );
}

function Departures({ stopCode }: { stopCode: string }) {
  const nextDepartures = useUniqueNextDeparturesQuery(stopCode);
  return (
    <View style={mapSheetStyles.body}>
      <NextDepartures nextDepartures={nextDepartures} nextDepartureBackgroundColor={Colors.white} />
    </View>
  );
}
