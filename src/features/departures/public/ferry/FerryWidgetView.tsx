import { View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { flexStyles } from '@/design-system/style/flexStyles';
import { type NextDepartureProps, toDepartureRouteOptions } from '../next-departures/NextDepartureProps';
import { FirstFerry } from './FirstFerry';
import { FollowingFerry } from './FollowingFerry';

interface Props {
  /** In the order in which they leave. */
  nextDepartures: NextDepartureProps[];
  stopName: string;
  /** Offers to turn the chosen line round. */
  showSwitch: boolean;
}

const followingShown = 2;

/** The board at the landing: the next ferry in large, and those after it. */
export function FerryWidgetView({ nextDepartures: [first, ...following], stopName, showSwitch }: Props) {
  const navigator = useAppNavigator();
  const openTrip = (departure: NextDepartureProps) =>
    navigator.navigateToDepartureRouteScreen({ ...toDepartureRouteOptions(departure), productFormula: undefined });

  if (!first) return null;
  return (
    <View style={flexStyles.gap4}>
      <FirstFerry departure={first} stopName={stopName} showSwitch={showSwitch} onPress={() => openTrip(first)} />
      {following.slice(0, followingShown).map((departure) => (
        <FollowingFerry
          key={`${departure.plannedDepartureTime.toISO()}${departure.lineNumber}`}
          departure={departure}
          stopName={stopName}
          onPress={() => openTrip(departure)}
        />
      ))}
    </View>
  );
}
