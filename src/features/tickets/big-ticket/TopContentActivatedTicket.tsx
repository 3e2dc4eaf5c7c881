/*
 * Sets the barcode of an activated ticket in the middle of the upper half and marks at the edges
 * whether the group goes on. The chevrons are signs only: they get no press handler here, and
 * paging is left to the carousel around the ticket.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import type { ActivatedTicket } from '../public/records/ticket';
import { TicketBarcode } from './TicketBarcode';

/** The barcode, with a chevron to each side on which another ticket of the group lies. */
export function TopContentActivatedTicket({ ticket }: { ticket: ActivatedTicket }) {
  // The index counts from zero. Of three tickets, index 0 has only the right chevron, 1 has both,
  // and 2 only the left, as 2 + 1 is not below 3. A single ticket has none.
  const { barcode, serviceId, index, totalNumberOfTickets } = ticket;
  return (
    <View style={styles.area}>
      <TicketBarcode picture={barcode} number={serviceId} />
      {index > 0 && (
        <BoxCenteredIcon icon={Icons.chevronLeft} fill={Colors.squidInk} style={styles.left} testID="swipe-left-icon" />
      )}
      {index + 1 < totalNumberOfTickets && (
        <BoxCenteredIcon
          icon={Icons.chevronRight}
          fill={Colors.squidInk}
          style={styles.right}
          testID="swipe-right-icon"
        />
      )}
    </View>
  );
}

/**
 * Absolute chevrons take no width, so the barcode stays centred with one, two or none of them.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  left: { ...iconSizeStyles.extraLarge, position: 'absolute', left: 4 },
  right: { ...iconSizeStyles.extraLarge, position: 'absolute', right: 4 },
});
