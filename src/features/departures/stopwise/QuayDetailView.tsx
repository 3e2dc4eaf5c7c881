/*
 * Stacks the header of a quay on its rating with a small gap, for both the stop's sheet and the
 * separate modal.
 */
import { StyleSheet, View } from 'react-native';
import { flexStyles } from '@/design-system/style/flexStyles';
import { QuayDetailHeader } from '../public/stopwise/views/QuayDetailHeader';
import { QuayRatingView } from '../public/stopwise/views/QuayRatingView';
import type { QuaySummaryProps } from '../public/stopwise/views/QuaySummary';

/** A quay's score and its reasons, as one group of cards. */
export function QuayDetailView({ quay, allQuays }: QuaySummaryProps) {
  return (
    <View style={flexStyles.gap2}>
      <QuayDetailHeader quay={quay} allQuays={allQuays} style={styles.header} />
      <QuayRatingView quay={quay} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
