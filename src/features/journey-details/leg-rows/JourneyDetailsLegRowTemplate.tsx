import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontScale } from '@/platform/text-size/fontScale';

interface Props {
  timeColumn?: ReactNode;
  routeIllustrationColumn?: ReactNode;
  detailsColumn?: ReactNode;
}

/** The grid of every row, so that the pieces of the route join into one line. */
export function JourneyDetailsLegRowTemplate({ timeColumn, routeIllustrationColumn, detailsColumn }: Props) {
  const roomForTime = Math.max(65, 60 * fontScale());
  return (
    <View style={styles.row}>
      <View style={[styles.time, { width: roomForTime }]}>{timeColumn}</View>
      <View style={styles.route}>{routeIllustrationColumn}</View>
      <View style={styles.details}>{detailsColumn}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  time: { alignItems: 'flex-end', justifyContent: 'center' },
  route: { width: 40, alignItems: 'center', justifyContent: 'center' },
  details: { flex: 1, justifyContent: 'center' },
});
