import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { FilledModal } from '@/design-system/modals/FilledModal';
import { useSystemBars } from '@/design-system/screens/useSystemBars';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { ReservationCarousel } from './ReservationCarousel';
import { VelunoTicketCarousel } from './VelunoTicketCarousel';

export type CarouselContent = { purchaseIds: string[]; selectedId: string } | { reservation: Reservation };

interface Props {
  /** Nothing while it is closed. */
  content: CarouselContent | undefined;
  /** The close button. */
  onCancel: () => void;
  /** The system's way back. */
  onBack: () => void;
}

/** Tickets at full size, over the whole screen. Brightness and NFC are given back the moment that it has no content. */
export function TicketCarousel({ content, onCancel, onBack }: Props) {
  const { statusBar, buttonBar, homeLine } = useSystemBars();
  // The modal leaves the bars free, where the screen below would shine through.
  const behindBars = {
    marginTop: -statusBar,
    paddingTop: statusBar,
    marginBottom: -buttonBar,
    paddingBottom: buttonBar + homeLine,
  };
  return (
    <FilledModal
      isVisible={content !== undefined}
      backdropColor={Colors.brandBlue}
      onBackdropPress={onBack}
      style={styles.frame}
      accessibilityLabel={i18n.shop.myTicketsTitle}
      testID="ticket-carousel"
    >
      <View style={[styles.ground, behindBars]}>
        {content && 'purchaseIds' in content && <VelunoTicketCarousel {...content} onCancel={onCancel} />}
        {content && 'reservation' in content && <ReservationCarousel {...content} onCancel={onCancel} />}
      </View>
    </FilledModal>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 0 },
  ground: { flex: 1, backgroundColor: Colors.brandBlue },
});
