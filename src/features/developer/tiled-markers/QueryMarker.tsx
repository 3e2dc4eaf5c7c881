import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { toMillis } from '@/app/time/toMillis';
import type { Coordinate } from '@/app/travel-information/location';
import { getStopsByRectangle } from '@/app/travel-information/travelInformation';
import { Colors } from '@/design-system/colors/Colors';
import { MapMarker } from '@/design-system/map/markers/MapMarker';
import { Text } from '@/design-system/typography/Text';

interface Tile {
  /** The south-west corner. */
  coordinate: Coordinate;
  /** The north-east corner. */
  coordinate2: Coordinate;
}

const manyStops = 64;

/** One tile: the label of its corner, and a badge for each of its stops. */
export function QueryMarker({ coordinate, coordinate2 }: Tile) {
  const { data: stops } = useNearbyMaasLocations(coordinate, coordinate2);

  return (
    <>
      <MapMarker coordinate={coordinate} testID="tile-corner">
        <Text variant="caption" numberOfLines={1}>{`${coordinate.latitude}x${coordinate.longitude}`}</Text>
      </MapMarker>
      {stops?.map(({ coordinate: { latitude, longitude } }, position) => (
        <MapMarker
          key={position}
          coordinate={{ latitude: Number(latitude), longitude: Number(longitude) }}
          testID="tile-stop"
        >
          <View style={styles.badge}>
            <Text variant="caption" color={Colors.white}>
              O
            </Text>
          </View>
        </MapMarker>
      ))}
    </>
  );
}

/** The stops of a tile. The key names the tile alone, so one that comes back into view is answered from the cache. */
function useNearbyMaasLocations(coordinate: Coordinate, coordinate2: Coordinate) {
  return useQuery({
    queryKey: ['nearbyMarkers', { region: { coordinate, coordinate2 } }],
    async queryFn() {
      const stops = await getStopsByRectangle({
        minLatitude: coordinate.latitude,
        minLongitude: coordinate.longitude,
        maxLatitude: coordinate2.latitude,
        maxLongitude: coordinate2.longitude,
      });
      if (stops.length > manyStops) console.debug('A high number of markers in this tile:', stops.length);
      return stops;
    },
    staleTime: toMillis({ minutes: 5 }),
    placeholderData: keepPreviousData,
  });
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 4, borderRadius: 8, backgroundColor: Colors.brandBlue },
});
