/*
 * Returns a function that fills in the planner for a journey to an event location and then brings
 * the planner to the front.
 */
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import type { EventLocation } from './public/eventLocation';

/** From where the traveller is, leaving now. */
export function usePlanToEventLocation(): (destination: EventLocation) => void {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const hasPosition = useLocation().geoLocation.status === 'acquired';

  return ({ location, locationName, title }) => {
    // An empty locationName gives way to the title as well, which ?? would not do.
    planner.setLocationTo(new PlanJourneyLocation({ coordinate: location, displayName: locationName || title }));
    // Without an acquired position the start is passed as undefined, leaving it for the traveller
    // to choose.
    planner.setLocationFrom(hasPosition ? PlanJourneyLocation.CurrentLocation : undefined);
    planner.setTimeOptions({ dateTime: JourneyDateTime.Now, direction: 'Departure' });
    navigator.navigateToPlanner();
  };
}
