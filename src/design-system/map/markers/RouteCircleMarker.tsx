import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircle, type RouteCircleSize } from '@/design-system/route-line/RouteCircle';
import { MapMarker, type MapMarkerProps } from './MapMarker';

export interface RouteCircleMarkerProps extends Omit<MapMarkerProps, 'children'> {
  size?: RouteCircleSize;
  color?: string;
}

/** A stop on a route. */
export function RouteCircleMarker({ size, color = Colors.royalBlue, ...marker }: RouteCircleMarkerProps) {
  return (
    <MapMarker {...marker}>
      <View style={styles.uncut}>
        <RouteCircle color={color} size={size} />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  // A phone's map cuts off the last half unit of a marker's picture.
  uncut: { paddingRight: 1, paddingBottom: 1 },
});
