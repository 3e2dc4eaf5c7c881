import type { JourneyLeg } from '@/app/travel-information/journey';
import { Map } from '@/design-system/map/Map';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { getJourneyArrivalName, getJourneyDepartureName } from '../legs/journeyEndNames';
import { journeyMapPadding } from '../map/journeyMapPadding';
import { JourneyLegMarkers } from './JourneyLegMarkers';
import { getLegArea } from './legCards';

export function JourneyLegMap({ legs, selectedLegIndex }: { legs: JourneyLeg[]; selectedLegIndex: number }) {
  const { locationFrom, locationTo } = usePlanner();
  const finalIndex = legs.length - 1;
  const area = getLegArea(legs[selectedLegIndex]!, selectedLegIndex === finalIndex);
  return (
    <Map minZoomLevel={1} fitToRegion={area?.toRegion()} mapPadding={journeyMapPadding}>
      {legs.map((leg, index) => (
        <JourneyLegMarkers
          // A phone's map draws a marker's picture once.
          key={`${index}/${index === selectedLegIndex}`}
          leg={leg}
          legIndex={index}
          isActiveLeg={index === selectedLegIndex}
          departureName={index === 0 ? getJourneyDepartureName(legs, locationFrom?.displayName) : undefined}
          arrivalName={index === finalIndex ? getJourneyArrivalName(legs, locationTo?.displayName) : undefined}
        />
      ))}
    </Map>
  );
}
