/*
 * Offers the ferry widget for a leg and, when it is accepted, sets the pier of that leg as the
 * widget's departure point. The prompt does the drawing and calls back; the lookup of the stop
 * happens only then.
 */
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { getFerryStops, getStopsByQuery } from '@/app/travel-information/travelInformation';
import { styleConsts } from '@/design-system/style/styleConsts';
import { ferryStore } from '@/features/departures/public/ferry/ferryStore';
import { FerryPrompt } from '../public/FerryPrompt';

export function JourneyFerryCTA({ firstFerryLeg }: { firstFerryLeg: JourneyLeg }) {
  const { setDeparturePoint } = useService(ferryStore).actions;
  const dispatch = useAppDispatch();

  async function chooseFerry() {
    const ferryStops = await getFerryStops();
    const [stop] = await getStopsByQuery({ searchString: firstFerryLeg.departure.id ?? '' });
    // The stop found must match exactly one ferry stop by its code. With no match, or a code that
    // occurs twice, nothing is dispatched and the departure point stays as it was.
    if (stop && ferryStops.filter(({ stopCode }) => stopCode === stop.stopCode).length === 1) {
      dispatch(setDeparturePoint({ stopCode: stop.stopCode, stopName: stop.stopName }));
    }
  }

  return <FerryPrompt chooseFerry={chooseFerry} style={styles.prompt} />;
}

const styles = StyleSheet.create({
  prompt: { marginTop: styleConsts.spacing12, marginHorizontal: styleConsts.spacing12 },
});
