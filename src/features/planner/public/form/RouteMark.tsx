/*
 * Draws a circle with a piece of line above and below it, coloured by the kind of place.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { VerticalLine } from '@/design-system/route-line/lines';
import { RouteCircle } from '@/design-system/route-line/RouteCircle';

const { bloodOrange, royalBlue, transparent } = Colors;

/**
 * `below` of one row matches `above` of the next: bloodOrange from start to via, royalBlue from
 * via to destination. Without a via row the colour changes where the two rows meet. The
 * transparent ends still take up room, as the coloured ones do.
 */
const looks = {
  from: { above: transparent, circle: bloodOrange, below: bloodOrange },
  via: { above: bloodOrange, circle: royalBlue, below: royalBlue },
  to: { above: royalBlue, circle: royalBlue, below: transparent },
};

/** One place of the drawn route; the marks of rows that follow each other join into one line. */
export function RouteMark({ type }: { type: keyof typeof looks }) {
  const { above, circle, below } = looks[type];
  return (
    <View style={styles.mark}>
      <VerticalLine width={2} color={above} />
      <RouteCircle size="small" color={circle} />
      <VerticalLine width={2} color={below} />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { alignItems: 'center' },
});
