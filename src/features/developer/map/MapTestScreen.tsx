import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { FollowSample } from './FollowSample';
import { ManyMarkersSample } from './ManyMarkersSample';
import { MarkersSample } from './MarkersSample';
import { RouteSample } from './RouteSample';
import { SheetsSample } from './SheetsSample';

const samples = {
  follow: { label: 'Follow', Sample: FollowSample },
  markers: { label: 'Markers', Sample: MarkersSample },
  many: { label: '500', Sample: ManyMarkersSample },
  route: { label: 'Route', Sample: RouteSample },
  sheets: { label: 'Sheets', Sample: SheetsSample },
};

type SampleId = keyof typeof samples;

const tabs = Object.entries(samples).map(([id, { label }]) => ({ id: id as SampleId, label }));

/** Everything that the map and the sheets over it can do. */
export function MapTestScreen() {
  const [selected, setSelected] = useState<SampleId>('follow');
  const { Sample } = samples[selected];
  return (
    <Screen>
      <View style={styles.tabs}>
        <TabSelector tabs={tabs} selected={selected} onTabPress={setSelected} />
      </View>
      <View style={styles.sample}>
        <Sample />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { padding: 8, backgroundColor: Colors.brandBlue },
  sample: { flex: 1 },
});
