import { type PropsWithChildren, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import type { AcquiredGeoLocation } from '@/app/location/geoLocation';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { MapClusters } from '../clusters/MapClusters';
import type { Region } from '../geo/region';
import { zoomOfRegion } from '../geo/zoom';

export interface MapSurfaceProps extends PropsWithChildren {
  ref?: Ref<MapSurfaceHandle>;
  /** Read once, when the surface is made. */
  initialRegion: Region;
  /** The surface's width in layout units. */
  width: number;
  minZoomLevel: number;
  maxZoomLevel: number;
  clusteringEnabled: boolean;
  /** Absent until a real position is known. */
  userLocation?: AcquiredGeoLocation;
  onReady?(): void;
  /** The traveller's finger, and nothing else, moves the map; told at least when it begins. */
  onGesture?(): void;
  /** The map has come to rest. */
  onRegionChange(region: Region): void;
  onPress?(): void;
  /** A cluster was pressed that stands for the markers in this region. */
  onClusterPress?(region: Region): void;
  testID?: string;
}

export interface MapSurfaceHandle {
  /** Glides to where the whole region can be seen. */
  moveTo(region: Region): void;
}

/** Draws a map with what lies on it and reports what happens to it. What follows from that, others decide. */
export function MapSurface(props: MapSurfaceProps) {
  const { ref, initialRegion, width, clusteringEnabled, onReady, onGesture, onRegionChange, onPress } = props;
  const mapView = useRef<MapView>(null);
  const [zoom, setZoom] = useState(() => zoomOfRegion(initialRegion, width));
  useImperativeHandle(ref, () => ({ moveTo: (region) => mapView.current?.animateToRegion(region) }));

  return (
    <MapView
      ref={mapView}
      style={StyleSheet.absoluteFill}
      initialRegion={initialRegion}
      minZoomLevel={props.minZoomLevel}
      maxZoomLevel={props.maxZoomLevel}
      onMapReady={onReady}
      onRegionChangeStart={(_, { isGesture }) => isGesture && onGesture?.()}
      // Apple's map never tells that a change is a gesture.
      onPanDrag={operatingSystem() === 'ios' ? onGesture : undefined}
      onRegionChangeComplete={(region) => {
        setZoom(zoomOfRegion(region, width));
        onRegionChange(region);
      }}
      // Android tells the map of a pressed marker, too.
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      testID={props.testID}
      showsUserLocation
      showsMyLocationButton={false}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      showsBuildings={false}
      showsIndoors={false}
    >
      <MapClusters zoom={clusteringEnabled ? zoom : undefined} onPress={props.onClusterPress}>
        {props.children}
      </MapClusters>
    </MapView>
  );
}
