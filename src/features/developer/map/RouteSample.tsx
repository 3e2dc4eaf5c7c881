import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Area } from '@/design-system/map/geo/Area';
import { Map } from '@/design-system/map/Map';
import { DefaultBottomSheetMapPadding } from '@/design-system/map/mapPadding';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import { MapPolyline } from '@/design-system/map/surface/MapPolyline';
import { Text } from '@/design-system/typography/Text';
import { place } from './samplePlaces';

const routes = [
  [place(-2, -1), place(-1.2, -0.4), place(-0.4, -0.5), place(0.3, 0.2), place(1.4, 0.5), place(2.2, 1.3)],
  [place(0, 0), place(0.1, 0.4), place(0.35, 0.6)],
];

// The flag at the end stands above its place.
const mapPadding = { ...DefaultBottomSheetMapPadding, top: 50 };

/** A route that stays in full view above the sheet. */
export function RouteSample() {
  const [shown, setShown] = useState(0);
  const stops = routes[shown]!;
  const area = stops.reduce((soFar, stop) => soFar.include(stop), Area.fromCoordinate(stops[0]!));
  return (
    <>
      <Map fitToRegion={area.toRegion()} mapPadding={mapPadding} minZoomLevel={1}>
        <MapPolyline coordinates={stops} strokeColor={`${Colors.royalBlue}cc`} strokeWidth={4} testID="polyline" />
        {stops.slice(0, -1).map((stop, i) => (
          <RouteCircleMarker
            key={i}
            coordinate={stop}
            label={`Stop ${i + 1}`}
            size={i === 0 ? 'large' : 'normal'}
            color={i === 0 ? Colors.squidInk : Colors.royalBlue}
          />
        ))}
        <RouteCircleWithFlagMarker coordinate={stops.at(-1)!} label="End" size="large" color={Colors.squidInk} />
      </Map>
      <BottomSheet testID="route-sheet" renderHeader={() => <Text variant="heading4">Route</Text>}>
        <View style={styles.content}>
          <TextButton variant="primary" text="Other route" onPress={() => setShown(1 - shown)} />
          {Array.from({ length: 20 }, (_, i) => (
            <Text key={i}>{`Row ${i + 1}`}</Text>
          ))}
          <TextButton variant="secondary" text="Last" />
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
});
