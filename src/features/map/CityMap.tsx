import { Keyboard } from 'react-native';
import type { MapProps } from '@/design-system/map/Map';
import { Map } from '@/design-system/map/Map';

/** The map of the map tab, whatever stands on it. */
export function CityMap(props: Pick<MapProps, 'ref' | 'onRegionChangeComplete' | 'children'>) {
  return (
    <Map
      {...props}
      minZoomLevel={1}
      showWalkingCircles
      clusteringEnabled
      followButtonPosition="topLeftBelowSearchBar"
      onPress={() => Keyboard.dismiss()}
    />
  );
}
