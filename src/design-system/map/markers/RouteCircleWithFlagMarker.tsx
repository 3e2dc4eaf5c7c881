import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircle, sizeStyles } from '@/design-system/route-line/RouteCircle';
import { MapMarker } from './MapMarker';
import { RouteCircleFlag } from './RouteCircleFlag';
import type { RouteCircleMarkerProps } from './RouteCircleMarker';

const flagHeight = 25;

/** The end of a route: the circle stands on the place, with a flag above it. */
export function RouteCircleWithFlagMarker({
  size = 'normal',
  color = Colors.royalBlue,
  ...marker
}: RouteCircleMarkerProps) {
  const circleHeight = sizeStyles[size].height;
  const height = flagHeight + circleHeight;
  const middleToCircle = height / 2 - circleHeight / 2;
  return (
    <MapMarker
      centerOffset={{ x: 0, y: -middleToCircle }}
      anchor={{ x: 0.5, y: 1 - middleToCircle / height }}
      {...marker}
    >
      <View style={styles.column}>
        <RouteCircleFlag color={color} />
        <RouteCircle color={color} size={size} />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingBottom: 1 },
});
