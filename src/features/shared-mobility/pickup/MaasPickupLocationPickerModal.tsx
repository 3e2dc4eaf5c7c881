/*
 * Lets the traveller choose a pickup location on a map or in the sheet over it. One query feeds
 * both the markers and the list, and one selected location, held here, decides which marker stands
 * out and what the sheet shows. Marker and row presses both go through select, and the sheet
 * clears the selection through onDeselect.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import type { RootRoutes } from '@/app/navigation/routes';
import { Area } from '@/design-system/map/geo/Area';
import { Map, type MapHandle } from '@/design-system/map/Map';
import { DefaultBottomSheetMapPadding } from '@/design-system/map/mapPadding';
import { Screen } from '@/design-system/screens/Screen';
import type { MaasLocation } from '../public/facilities/MaasLocation';
import { usePickupLocationsQuery } from '../public/facilities/useMaasLocationsQuery';
import { CurrentMaasMarker, MaasMarker } from '../public/map/MaasMarker';
import { PickupSheet } from './PickupSheet';

/**
 * In degrees, not metres: 0.005 degree of latitude is roughly 550 metres, and of longitude less
 * the further one is from the equator.
 */
const degreesAround = 0.005;

export function MaasPickupLocationPickerModal({
  route,
}: NativeStackScreenProps<RootRoutes, 'maasPickupLocationPickerModal'>) {
  const { location, transportType } = route.params.options;
  const locationsQuery = usePickupLocationsQuery(location.coordinate, transportType);
  // Keeps the whole location rather than its id, so the details and the marker don't depend on the
  // query still containing it.
  const [selected, setSelected] = useState<MaasLocation>();
  const map = useRef<MapHandle>(null);

  // Without a mounted map the move is skipped, but the selection still counts.
  function select(maasLocation: MaasLocation) {
    setSelected(maasLocation);
    map.current?.moveMapToLocation(maasLocation.markerCoordinates);
  }

  // Markers with the selected id are left out of the loop, so that CurrentMaasMarker replaces them
  // instead of lying on top.
  return (
    <Screen>
      <Map
        ref={map}
        fitToRegion={Area.fromCoordinate(location.coordinate, degreesAround).toRegion()}
        mapPadding={DefaultBottomSheetMapPadding}
        minZoomLevel={1}
        showWalkingCircles
      >
        {locationsQuery.data?.map(
          (one, position) =>
            one.id !== selected?.id && (
              <MaasMarker key={`${one.id}/${position}`} maasLocation={one} onPress={() => select(one)} />
            ),
        )}
        {selected && <CurrentMaasMarker maasLocation={selected} />}
      </Map>
      <PickupSheet
        placeName={location.displayName}
        locationsQuery={locationsQuery}
        selected={selected}
        onSelect={select}
        onDeselect={() => setSelected(undefined)}
      />
    </Screen>
  );
}
