import type { Coordinate } from '@/app/travel-information/location';
import { Bubble, type BubbleProps } from './Bubble';
import { MapMarker } from './MapMarker';

interface BubbleMarkerProps extends BubbleProps {
  coordinate: Coordinate;
  zIndex?: number;
  /** Whether it may join its neighbours in a cluster; true when absent. */
  cluster?: boolean;
  onPress?(): void;
  accessibilityLabel?: string;
  testID?: string;
}

/** A stop, a service point or a shared vehicle: a bubble whose pointer stands on the place. */
export function BubbleMarker({
  coordinate,
  zIndex,
  cluster,
  onPress,
  accessibilityLabel,
  testID,
  ...bubble
}: BubbleMarkerProps) {
  const marker = { coordinate, zIndex, cluster, onPress, accessibilityLabel, testID };
  return (
    <MapMarker anchor={{ x: 0.5, y: 1 }} centerOffset={{ x: 0, y: -22 }} {...marker}>
      <Bubble {...bubble} />
    </MapMarker>
  );
}
