/*
 * Makes the name, description and price under which a barcode product is shown; the name comes
 * from its validity, in the app's language.
 */
import { i18n } from '@/localisation/v2/i18n';
import { getReadableValidity, isGroupTicketProduct, type Product } from '../records/product';

/** "24 hours travel"; the group ticket goes by its own name. */
export function getBarcodeProductName(product: Product): string {
  if (isGroupTicketProduct(product.id)) return product.displayName;
  // A product without validity reads as 0 hours: `PT1H` gives 1 and `hour`, a day 24 and `hours`.
  const { amount, unit } = getReadableValidity(product);
  const { validityLabels, travel } = i18n.shop.tickets;
  return `${amount.toLocaleString(i18n.getLanguage())} ${validityLabels[unit]} ${travel}`;
}

export function barcodeProductToViewModel(product: Product) {
  const { description, priceEuroCents } = product;
  return { name: getBarcodeProductName(product), description, priceEuroCents };
}
