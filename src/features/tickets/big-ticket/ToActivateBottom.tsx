/*
 * Fills the upper half of a ticket that isn't activated yet with a button over a grey QR icon, and
 * leaves what a press does to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';

/** Where the barcode will stand. */
export function ToActivateBottom({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.area}>
      <Icons.qrCode fill={Colors.grey} style={styles.backdrop} />
      <TextButton
        variant="primary"
        text={i18n.shop.ticketCarousel.notActivatedTicket.activateTicketBtn}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The backdrop is positioned absolutely, so it takes no room and the button is centred as if it
 * stood alone. The button comes later in the tree and is therefore painted on top.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', width: '90%', height: '90%', maxHeight: 200 },
  button: { width: '90%' },
});
