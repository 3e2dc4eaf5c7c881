import { useRef } from 'react';
import type { MapHandle } from '@/design-system/map/Map';
import { CityMap } from '../CityMap';
import { SearchView } from '../search/SearchView';
import { MaasDetailsBottomSheet } from './details/MaasDetailsBottomSheet';
import { ServicePointDetailsBottomSheet } from './details/ServicePointDetailsBottomSheet';
import { StopDetailsBottomSheet } from './details/StopDetailsBottomSheet';
import { MapBottomSheet } from './list/MapBottomSheet';
import { NearbyMarkers } from './markers/NearbyMarkers';
import { useMapContext } from './state/MapContext';
import { useListener } from './state/useListeners';

/** What is near: stops, shared vehicles or service points, on the map and in a list. */
export function MapView() {
  const { addLocationListener, setRegion, setCurrentSearchLocation, clearCurrentSearchLocation } = useMapContext();
  const map = useRef<MapHandle>(null);
  useListener(addLocationListener, ({ coordinate, zoomIn }) => map.current?.moveMapToLocation(coordinate, zoomIn));

  return (
    <>
      <SearchView onResult={setCurrentSearchLocation} onClearResult={clearCurrentSearchLocation} />
      <CityMap ref={map} onRegionChangeComplete={setRegion}>
        <NearbyMarkers />
      </CityMap>
      <MapBottomSheet />
      <StopDetailsBottomSheet />
      <MaasDetailsBottomSheet />
      <ServicePointDetailsBottomSheet />
    </>
  );
}
