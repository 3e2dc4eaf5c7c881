/*
 * Lays out one quay in a bottom sheet over the map, with its card in the header and the score and
 * feedback views in the body. It keeps no state of its own: the parent shows it by passing a quay
 * and takes it away by no longer drawing it.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import type { Quay } from '@/features/departures/public/stopwise/quays/Quay';
import { QuayAccessibilityFeedback } from '@/features/departures/public/stopwise/views/QuayAccessibilityFeedback';
import { QuayDetailHeader } from '@/features/departures/public/stopwise/views/QuayDetailHeader';
import { QuayRatingView } from '@/features/departures/public/stopwise/views/QuayRatingView';
import { mapBottomSheetSnapPoints, mapBottomSheetZIndex, mapSheetStyles } from '../mapSheets';

/**
 * The traveller can close the sheet by panning down, so onClose has to clear the parent's
 * selection; otherwise the quay would still count as selected.
 */
export function QuayDetailsBottomSheet({ quay, onClose }: { quay: Quay; onClose(): void }) {
  // The search box takes this z-index plus one and so stays above the sheet.
  return (
    <BottomSheet
      snapPoints={mapBottomSheetSnapPoints}
      zIndex={mapBottomSheetZIndex}
      enablePanDownToClose
      onClose={onClose}
      renderHeader={() => (
        <View style={[mapSheetStyles.header, styles.header]}>
          <QuayDetailHeader quay={quay} style={styles.headerCard} />
        </View>
      )}
      style={mapSheetStyles.sheet}
      testID="quay-details-bottom-sheet"
    >
      <View style={mapSheetStyles.body}>
        <QuayRatingView quay={quay} />
        <QuayAccessibilityFeedback quay={quay} />
      </View>
    </BottomSheet>
  );
}

// The header's card and those of the score make one group.
const styles = StyleSheet.create({
  header: { paddingBottom: 2 },
  headerCard: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
