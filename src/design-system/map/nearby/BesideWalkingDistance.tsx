import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { WalkingDistanceAndTime } from './WalkingDistanceAndTime';

/** The name of a place, with the walk to it at its side; large text needs the whole width, so the walk stands below. */
export function BesideWalkingDistance({ coordinate, children }: { coordinate: Coordinate; children: ReactNode }) {
  const layout = hasLargeText() ? stacked : sideBySide;
  return (
    <View style={layout.place}>
      <View style={layout.name}>{children}</View>
      <WalkingDistanceAndTime coordinate={coordinate} />
    </View>
  );
}

const sideBySide = StyleSheet.create({
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  name: { flex: 1 },
});

const stacked = StyleSheet.create({
  place: { flex: 1 },
  name: {},
});
