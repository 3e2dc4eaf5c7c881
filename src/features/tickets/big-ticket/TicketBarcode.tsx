/*
 * Shows a barcode at a physical size, with its number below when there is one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

interface Props {
  /** A data URI. */
  picture: string;
  /**
   * Only undefined leaves the line out.
   */
  number?: string;
}

/** Three centimetres wide, as the gates' readers expect it. */
export function TicketBarcode({ picture, number }: Props) {
  const { cmToPixels, isShortOrNarrowDevice } = deviceDimensions();
  const size = cmToPixels(3);
  // Android fades images in by default; a duration of 0 shows the barcode at once. Ignoring
  // inverted colours keeps its dark and light parts as they are under iOS Smart Invert.
  return (
    <View style={styles.block} testID="top-barcode">
      <Image
        source={{ uri: picture }}
        resizeMode="contain"
        fadeDuration={0}
        accessible
        accessibilityLabel={i18n.shop.ticketCarousel.activatedTicket.barcode}
        accessibilityIgnoresInvertColors
        style={[styles.picture, { width: size, height: size }]}
      />
      {number !== undefined && (
        <Text variant={isShortOrNarrowDevice ? 'labelBold' : 'paragraphBold'} maxFontSizeMultiplier={1.4}>
          {number}
        </Text>
      )}
    </View>
  );
}

/**
 * Both may shrink, so where the upper half is too low the picture gives way rather than push the
 * number out; resizeMode "contain" then keeps its proportions.
 */
const styles = StyleSheet.create({
  block: { flexShrink: 1, alignItems: 'center', gap: styleConsts.spacing4 },
  picture: { flexShrink: 1 },
});
