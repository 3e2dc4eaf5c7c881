import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import type { Region } from '@/design-system/map/geo/region';
import { MapSurface } from '@/design-system/map/surface/MapSurface';
import { Screen } from '@/design-system/screens/Screen';
import { RenderLines } from './RenderLines';

const initialRegion: Region = { latitude: 52.08445, longitude: 5.12, latitudeDelta: 0.05, longitudeDelta: 0.05 };

/** Tries out loading the stops for each tile of a fixed grid, in place of for the visible area. */
export function TiledMarkersTestScreen() {
  const { width } = useWindowDimensions();
  const { geoLocation } = useLocation();
  const [region, setRegion] = useState(initialRegion);

  return (
    <Screen>
      <MapSurface
        initialRegion={initialRegion}
        width={width}
        minZoomLevel={11}
        maxZoomLevel={18}
        clusteringEnabled={false}
        userLocation={isAcquiredGeoLocation(geoLocation) ? geoLocation : undefined}
        onRegionChange={setRegion}
        testID="tiled-map"
      >
        <RenderLines region={region} />
      </MapSurface>
    </Screen>
  );
}
