import type { JourneyLeg } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import { MapPolyline } from '@/design-system/map/surface/MapPolyline';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { i18n } from '@/localisation/v2/i18n';
import { getJourneyArrivalName, getJourneyDepartureName } from '../legs/journeyEndNames';
import { getLegArrivalPoint, getLegDeparturePoint } from '../legs/legPoints';

/** Above all others: the ends of the journey. */
const onTop = 1000;

export function JourneyDetailsMarkers({ legs }: { legs: JourneyLeg[] }) {
  const { locationFrom, locationTo } = usePlanner();
  const departureName = getJourneyDepartureName(legs, locationFrom?.displayName);
  const arrivalName = getJourneyArrivalName(legs, locationTo?.displayName);
  return legs.map((leg, position) => (
    <JourneyDetailsLegMarkers
      key={leg.id ?? position}
      leg={leg}
      departureName={departureName}
      arrivalName={arrivalName}
      position={position}
      isLast={position === legs.length - 1}
    />
  ));
}

interface LegMarkersProps {
  leg: JourneyLeg;
  departureName: string;
  arrivalName: string;
  position: number;
  isLast: boolean;
}

function JourneyDetailsLegMarkers({ leg, departureName, arrivalName, position, isLast }: LegMarkersProps) {
  const geography = leg.route?.geography ?? [];
  const departure = getLegDeparturePoint(leg);
  const arrival = getLegArrivalPoint(leg);
  const isFirst = position === 0;
  const ArrivalMarker = isLast ? RouteCircleWithFlagMarker : RouteCircleMarker;
  return (
    <>
      {geography.length > 0 && (
        <MapPolyline coordinates={geography} strokeWidth={4} strokeColor={`${Colors.royalBlue}cc`} zIndex={position} />
      )}
      <RouteCircleMarker
        coordinate={departure.coordinate}
        label={isFirst ? departureName : (departure.displayName ?? i18n.general.departure)}
        color={isFirst ? Colors.squidInk : Colors.royalBlue}
        cluster={false}
        zIndex={isFirst ? onTop : 2 * position + 1}
      />
      <ArrivalMarker
        coordinate={arrival.coordinate}
        label={isLast ? arrivalName : (arrival.displayName ?? i18n.general.arrival)}
        color={isLast ? Colors.squidInk : Colors.royalBlue}
        cluster={false}
        zIndex={isLast ? position + onTop : position + 2}
      />
    </>
  );
}
