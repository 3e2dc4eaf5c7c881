import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Text } from '@/design-system/typography/Text';
import { SurfaceMarker } from '../surface/SurfaceMarker';
import type { Cluster } from './MarkerClusters';

interface ClusterMarkerProps {
  cluster: Cluster;
  onPress(): void;
}

export function ClusterMarker({ cluster: { coordinate, count }, onPress }: ClusterMarkerProps) {
  const size = 36 + 6 * Math.min(String(count).length, 4);
  return (
    <SurfaceMarker
      coordinate={coordinate}
      anchor={{ x: 0.5, y: 0.5 }}
      cluster={false}
      zIndex={count}
      tracksViewChanges
      onPress={onPress}
      testID="map-cluster"
    >
      <View style={[styles.halo, { borderRadius: size }]}>
        <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
          <Text variant="labelBold" color={Colors.white}>
            {count}
          </Text>
        </View>
      </View>
    </SurfaceMarker>
  );
}

const styles = StyleSheet.create({
  halo: { padding: 5, backgroundColor: `${Colors.brandBlue}40` },
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.brandBlue },
});
