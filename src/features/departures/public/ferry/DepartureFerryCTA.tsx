/*
 * Offers the ferry widget for a stop or for a line in one direction. When the prompt calls
 * chooseFerry, the full stop or line is fetched first and then put in the ferry store, from which
 * the widget's choice is read.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { Direction, GetLineByNumberRequest } from '@/app/travel-information/line';
import { getLineByNumber, getStopsByCodes } from '@/app/travel-information/travelInformation';
import { FerryPrompt } from '@/features/journey-details/public/FerryPrompt';
import { ferryStore } from './ferryStore';

interface Props {
  /** The line in one direction, or the stop, that the widget is to show. */
  props: (GetLineByNumberRequest & { direction: Direction }) | { stopCode: string };
  style?: StyleProp<ViewStyle>;
}

export function DepartureFerryCTA({ props, style }: Props) {
  const { setDeparturePoint, setLine } = useService(ferryStore).actions;
  const dispatch = useAppDispatch();

  async function chooseFerry() {
    // Only the stop variant has a stopCode, so this check also tells TypeScript which of the two
    // it holds.
    if ('stopCode' in props) {
      const [stop] = await getStopsByCodes({ stopCodes: [props.stopCode] });
      // An answer without the stop dispatches nothing, and the earlier choice stays.
      if (stop) dispatch(setDeparturePoint({ stopName: stop.stopName, stopCode: stop.stopCode }));
    } else {
      // The direction is no part of the request; it is kept aside and stored with the line.
      const { direction, ...request } = props;
      const { line } = await getLineByNumber(request);
      if (line) dispatch(setLine({ line, direction }));
    }
  }

  return <FerryPrompt chooseFerry={chooseFerry} style={style} />;
}
