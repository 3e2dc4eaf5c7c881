import type { PropsWithChildren } from 'react';
import { Marker } from 'react-native-maps';
import type { Coordinate } from '@/app/travel-information/location';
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
  tracksViewChanges?: boolean;
  onPress?(): void;
  testID?: string;
}

export function SurfaceMarker({ cluster = true, coordinate, ...rest }: SurfaceMarkerProps) {
  const isClustered = useIsClustered(coordinate, cluster);
  return isClustered ? null : <Marker coordinate={coordinate} {...rest} />;
}
