import type { JourneyLeg } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import { MapPolyline } from '@/design-system/map/surface/MapPolyline';
import { i18n } from '@/localisation/v2/i18n';
import { getLegArrivalPoint, getLegDeparturePoint, getLegStopoverLocations } from '../legs/legPoints';

interface Props {
  leg: JourneyLeg;
  legIndex: number;
  isActiveLeg: boolean;
  /** Where the leg's end is the journey's, in place of its own name. */
  departureName?: string;
  arrivalName?: string;
}

const active = {
  raise: 1000,
  opacity: 1,
  line: `${Colors.royalBlue}cc`,
  end: Colors.squidInk,
  stopover: Colors.royalBlue,
};
const inactive = {
  raise: 0,
  opacity: 0.5,
  line: `${Colors.dolphinGrey}4d`,
  end: Colors.dolphinGrey,
  stopover: Colors.dolphinGrey,
};

export function JourneyLegMarkers({ leg, legIndex, isActiveLeg, departureName, arrivalName }: Props) {
  const look = isActiveLeg ? active : inactive;
  const base = legIndex + look.raise;
  const marker = { opacity: look.opacity, cluster: false, tracksViewChanges: true };
  const geography = leg.route?.geography ?? [];
  const departure = getLegDeparturePoint(leg);
  const arrival = getLegArrivalPoint(leg);
  const stopovers = getLegStopoverLocations(leg);
  const ArrivalMarker = isActiveLeg ? RouteCircleWithFlagMarker : RouteCircleMarker;
  return (
    <>
      {geography.length > 0 && (
        <MapPolyline coordinates={geography} strokeWidth={4} strokeColor={look.line} zIndex={base} />
      )}
      <RouteCircleMarker
        {...marker}
        coordinate={departure.coordinate}
        label={departureName ?? departure.displayName ?? i18n.general.departure}
        color={look.end}
        zIndex={base + 1}
      />
      {stopovers.map(({ coordinate, displayName }, position) => (
        <RouteCircleMarker
          key={position}
          {...marker}
          coordinate={coordinate}
          label={displayName}
          color={look.stopover}
          zIndex={base + position / stopovers.length}
        />
      ))}
      <ArrivalMarker
        {...marker}
        coordinate={arrival.coordinate}
        label={arrivalName ?? arrival.displayName ?? i18n.general.arrival}
        color={look.end}
        zIndex={base + 2}
      />
    </>
  );
}
