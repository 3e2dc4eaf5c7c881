import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { usePlanner } from '../planning/PlannerContext';

export type RoutePlace = 'from' | 'via' | 'to';

/** Lets the traveller choose a place of the planning anew. */
export function usePlacePicker(): (type: RoutePlace) => void {
  const { locationPicker } = useAppNavigator();
  const planner = usePlanner();
  const places = {
    from: { location: planner.locationFrom, set: planner.setLocationFrom },
    via: { location: planner.locationVia, set: planner.setLocationVia },
    to: { location: planner.locationTo, set: planner.setLocationTo },
  };

  return (type) => {
    const { location, set } = places[type];
    const initialSearchText = location?.isCurrentLocation ? undefined : location?.displayName;
    // A cancelled pick leaves the place as it is.
    locationPicker.pickTravelLocation({ type, enableBanner: true, initialSearchText }).then(set, () => {});
  };
}
