/*
 * Draws a line between two circles, as a picture of a route.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { HorizontalLine } from '@/design-system/route-line/lines';
import { RouteCircle } from '@/design-system/route-line/RouteCircle';

/**
 * The width is that of the whole row, circles included, and not of the line alone.
 */
export function RouteIllustrationHorizontal({ width = 50 }: { width?: number }) {
  return (
    <View style={[styles.row, { width }]}>
      <RouteCircle color={Colors.squidInk} />
      <HorizontalLine color={Colors.royalBlue} width={3} />
      <RouteCircle color={Colors.squidInk} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
