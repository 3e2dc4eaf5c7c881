/*
 * Gives the name and the introduction of a product on a big ticket, each in a text variant that
 * steps down with the size of the device.
 */
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { getBarcodeProductName } from '../public/cards/productNames';
import { isGroupTicketProduct, type Product } from '../public/records/product';

export function ProductName({ product }: { product: Product }) {
  const { isShortOrNarrowDevice, isShorterDevice } = deviceDimensions();
  // Counts only where the device is short or narrow; elsewhere the name is a 'heading2' whatever
  // this holds.
  const smallVariant = isShorterDevice ? 'heading4' : 'heading3';
  return (
    <Text variant={isShortOrNarrowDevice ? smallVariant : 'heading2'} align="center" accessibilityRole="header">
      {isGroupTicketProduct(product.id)
        ? i18n.shop.ticketCarousel.groupdaytickets.name
        : getBarcodeProductName(product)}
    </Text>
  );
}

export function ProductDescription({ product, activated = false }: { product: Product; activated?: boolean }) {
  const { isShortDevice, isShorterDevice } = deviceDimensions();
  const { activatedTicket, notActivatedTicket } = i18n.shop.ticketCarousel;
  // Widened to any string as key, because a product's id need not be among those that have an
  // introduction. The undefined in the type keeps the check below necessary.
  const intros: Record<string, string | undefined> = (activated ? activatedTicket : notActivatedTicket).introPerProduct;
  // Rendering nothing, rather than an empty text, keeps a product without an introduction from
  // taking a gap in the column.
  if (!intros[product.id]) return null;

  const smallVariant = isShorterDevice ? 'caption' : 'label';
  return (
    <Text
      variant={isShortDevice ? smallVariant : 'paragraph'}
      align="center"
      lineHeight={isShortDevice ? 16 : 18}
      maxFontSizeMultiplier={1.5}
    >
      {intros[product.id]}
    </Text>
  );
}
