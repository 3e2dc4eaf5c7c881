/*
 * Shows a stop on a map with the other stops around it. Each time the map comes to rest, its
 * region becomes state, the stops in that rectangle are asked for, and the answer is added to
 * those already found. Markers therefore stay when the user moves away and back. The current stop
 * is drawn from the props and filtered out of the others.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import type { Stop } from '@/app/travel-information/stop';
import type { TransportType } from '@/app/travel-information/transportType';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Area } from '@/design-system/map/geo/Area';
import type { Region } from '@/design-system/map/geo/region';
import { Map as MapView } from '@/design-system/map/Map';
import { DefaultBottomSheetMapPadding } from '@/design-system/map/mapPadding';
import { CurrentStopMarker, StopMarker } from '../../public/stops/stopMarkers';
import { useStopsByRectangleQuery } from '../../public/stops/stopQueries';
import { regionAround } from './regionAround';

interface Props {
  currentStop: { stopCode: string; coordinate: Coordinate; name: string; transportType?: TransportType };
}

/** The stop among its neighbours. */
export function StopMap({ currentStop: { stopCode, ...currentStop } }: Props) {
  // Worked out on each render from the coordinate, while the state takes it only as its first
  // value. From then on the map reports the region.
  const firstRegion = regionAround(currentStop.coordinate, 1);
  const [region, setRegion] = useState(firstRegion);
  const otherStops = useStopsSeen(region).filter((stop) => stop.stopCode !== stopCode);
  return (
    <View style={StyleSheet.absoluteFill} testID="stop-map">
      <MapView
        fitToRegion={firstRegion}
        mapPadding={DefaultBottomSheetMapPadding}
        minZoomLevel={1}
        onRegionChangeComplete={setRegion}
      >
        <CurrentStopMarker {...currentStop} />
        {otherStops.map((stop) => (
          <StopMarker
            key={stop.stopCode}
            stopCode={stop.stopCode}
            name={stop.stopName}
            coordinate={stop.coordinate}
            transportType={stop.stopCategories[0] ?? 'Unknown'}
          />
        ))}
      </MapView>
    </View>
  );
}

/** The stops of this region and of all that came before it. */
function useStopsSeen(region: Region): Stop[] {
  const { south, west, north, east } = Area.fromRegion(region);
  // While a new rectangle is loading, keepPreviousData hands back the previous answer, so latest
  // does not drop to undefined between two regions. Nothing is fetched while the screen is behind
  // another.
  const { data: latest } = useStopsByRectangleQuery(
    { minLatitude: south, minLongitude: west, maxLatitude: north, maxLongitude: east, stopType: 'Cluster' },
    { enabled: useIsScreenInFront(), placeholderData: keepPreviousData },
  );
  const [seen, setSeen] = useState<{ latest?: Stop[]; stops: Stop[] }>({ stops: [] });
  // Sets state during render, which React allows when a condition ends it: latest is stored along
  // with the stops, so the next render finds it equal and stops. Without that check this would
  // loop.
  if (latest && latest !== seen.latest) {
    // Later entries win: with A and B seen and a new B and C, the result is A, the new B, and C.
    // This is the built-in Map, which is why the map component is imported as MapView.
    const byCode = new Map([...seen.stops, ...latest].map((stop) => [stop.stopCode, stop]));
    setSeen({ latest, stops: [...byCode.values()] });
  }
  return seen.stops;
}
