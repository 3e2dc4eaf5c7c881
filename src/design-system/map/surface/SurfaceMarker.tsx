import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { type MapMarker, Marker } from 'react-native-maps';
import type { Coordinate } from '@/app/travel-information/location';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { useIsClustered } from '../clusters/useIsClustered';

export interface SurfaceMarkerProps extends PropsWithChildren {
  coordinate: Coordinate;
  /** The point of the picture that stands on the coordinate, from 0 to 1 from its top left. */
  anchor: { x: number; y: number };
  /** The same for the maps of iOS: how far the picture's middle lies from the coordinate. */
  centerOffset?: { x: number; y: number };
  /** Shown when the marker is pressed. */
  title?: string;
  /** For a screen reader, in place of the title or the picture's own text. */
  accessibilityLabel?: string;
  zIndex?: number;
  opacity?: number;
  /** Whether the marker may join its neighbours in a cluster; true when absent. */
  cluster?: boolean;
  /** For a picture that changes while it is shown: Android's map draws any other only once. */
  tracksViewChanges?: boolean;
  onPress?(): void;
  testID?: string;
}

export function SurfaceMarker({ cluster = true, coordinate, children, ...rest }: SurfaceMarkerProps) {
  const marker = useRef<MapMarker>(null);
  const isClustered = useIsClustered(coordinate, cluster);
  const trackedPicture = rest.tracksViewChanges ? children : undefined;

  // The library's own tracking ends after a few frames, and begins again only for a picture of another size.
  useEffect(() => {
    if (trackedPicture && operatingSystem() === 'android') marker.current?.redraw();
  }, [trackedPicture]);

  if (isClustered) return null;
  return (
    <Marker ref={marker} coordinate={coordinate} {...rest}>
      {/* Android cuts the picture to the first native view, and a view that only lays out its children is none. */}
      <View collapsable={false}>{children}</View>
    </Marker>
  );
}
