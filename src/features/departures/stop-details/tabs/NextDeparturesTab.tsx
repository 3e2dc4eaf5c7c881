/*
 * Shows the next departures of the stop, with a ferry card above them when a ferry leaves from it.
 * The departures have a query of their own by stop code, so they do not wait for the stop details.
 */
import { View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { DepartureFerryCTA } from '../../public/ferry/DepartureFerryCTA';
import { NextDepartures } from '../../public/next-departures/NextDepartures';
import { useUniqueNextDeparturesQuery } from '../../public/next-departures/nextDepartureQueries';
import { useStopDetails } from '../StopDetailsContext';

export function NextDeparturesTab() {
  const { stopCode, details } = useStopDetails();
  const nextDepartures = useUniqueNextDeparturesQuery(stopCode);
  // Undefined until the details are loaded, which leaves the ferry card out.
  const hasFerry = details.data?.lines.some(({ transportType }) => transportType === 'Ferry');
  return (
    <View style={flexStyles.gap8} testID="next-departures-tab">
      {hasFerry && <DepartureFerryCTA props={{ stopCode }} />}
      <NextDepartures nextDepartures={nextDepartures} nextDepartureBackgroundColor={Colors.white} />
    </View>
  );
}
