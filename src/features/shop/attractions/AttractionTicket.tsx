/*
 * Draws one attraction as a pressable row with logo, name and chevron. It keeps no state and
 * leaves it to the caller what a press leads to.
 */
import { Image, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { MultiTicketingProduct } from '../public/attractions/multiTicketingProduct';

interface Props {
  product: MultiTicketingProduct;
  /**
   * Gets the whole product instead of the press event, so the caller needs no lookup by id.
   */
  onPress: (product: MultiTicketingProduct) => void;
}

export function AttractionTicket({ product, onPress }: Props) {
  // The name takes the width left between the fixed logo and the chevron. Its font may grow by at
  // most 15 percent with the device's text size, which leaves long names room beside them.
  return (
    <PressableWithOnPressedStyle
      onPress={() => onPress(product)}
      onPressedColor={Colors.heavenBlue}
      style={styles.card}
      testID={`Ticket-${product.id}`}
    >
      <Image source={{ uri: product.logo }} style={styles.logo} />
      <Text variant="heading5" maxFontSizeMultiplier={1.15} style={flexStyles.flex1}>
        {product.name}
      </Text>
      <Icons.chevronRight fill={Colors.squidInk} style={iconSizeStyles.normal} />
    </PressableWithOnPressedStyle>
  );
}

/**
 * The logo's own background shows while the image loads.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  logo: { width: 64, height: 64, borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.heavenBlue },
});
