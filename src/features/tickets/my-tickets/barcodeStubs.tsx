/*
 * Fills the tear-off side of a ticket card. Two thin wrappers pick the label and a default testID
 * and hand everything else to one shared stub, a text button over a faint QR icon. The third view
 * has a spinner and no button, so there is nothing to press while the traveller waits.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  /** Of the ticket, so that a screen reader tells the buttons apart. */
  name: string;
  onPress: () => void;
  testID?: string;
}

export function BarcodeActivated({ testID = 'show-barcode', ...props }: Props) {
  return <BarcodeStub {...props} text={i18n.shop.ticketCarousel.showBarcode} testID={testID} />;
}

export function BarcodePurchased({ testID = 'activate-ticket', ...props }: Props) {
  return <BarcodeStub {...props} text={i18n.shop.ticketCarousel.activate} testID={testID} />;
}

/** The ticket is paid, and its barcode is still being made. */
export function BarcodeToCome() {
  return (
    <View style={styles.stub}>
      <Spinner />
      <Text variant="label" align="center" maxFontSizeMultiplier={1.2}>
        {i18n.shop.ticketCarousel.barcodeToCome}
      </Text>
    </View>
  );
}

/**
 * A screen reader gets both texts, so `text` "Activate" with `name` "Day ticket" is read as
 * "Activate, Day ticket", while the button itself shows just `text`. The icon is positioned
 * absolutely and so takes no room from the button, and `hitSlop` lets a touch up to 28 above or
 * below the small button count as well.
 */
function BarcodeStub({ text, name, onPress, testID }: Props & { text: string }) {
  return (
    <View style={styles.stub}>
      <Icons.qrCode fill={Colors.deepOcean} style={styles.backdrop} />
      <TextButton
        variant="secondary"
        size="small"
        text={text}
        accessibilityLabel={`${text}, ${name}`}
        onPress={onPress}
        hitSlop={{ top: 28, bottom: 28, left: 8, right: 8 }}
        maxFontSizeMultiplier={1.2}
        style={styles.button}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stub: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', width: 94, height: 94, opacity: 0.2 },
  button: { alignSelf: 'stretch', marginLeft: -8, marginRight: -2, paddingHorizontal: 0 },
});
