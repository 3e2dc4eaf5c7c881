/*
 * Turns a product into plain JSON and back, with its validity as ISO text.
 */
import { Duration } from 'luxon';
import { Product } from '../records/product';
import { loggedTransform } from './loggedTransform';

export interface StoredProduct {
  id: string;
  displayName: string;
  description: string;
  validity?: string | null;
  priceEuroCents: number;
  category?: string;
}

export const productsTransform = loggedTransform('product', serializeProduct, hydrateProduct);

export function serializeProduct({ validity, ...others }: Product): StoredProduct {
  return { ...others, validity: validity?.toISO() };
}

export function hydrateProduct(stored: StoredProduct): Product {
  const { id, displayName, description, priceEuroCents, category } = stored;
  // Luxon marks a duration that it can't read as invalid instead of throwing, so one bad validity
  // costs the product its validity and not its place in the list. `PT1H` comes back as one hour.
  const validity = Duration.fromISO(stored.validity ?? '');
  return new Product(id, displayName, description, validity.isValid ? validity : undefined, priceEuroCents, category);
}
