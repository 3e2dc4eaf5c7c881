/*
 * Gives views a purchase whose product has a validity, whatever the stored purchase lacks. A
 * complete purchase passes straight through; another gets a copy with the product from the current
 * list, with a placeholder, or with its own product and a made-up validity. Copies are remembered
 * per purchase and list of products, and the stored purchase itself isn't changed.
 */
import { Duration } from 'luxon';
import { Log } from '@/app/log/Log';
import { Product } from '../records/product';
import type { AnyPurchase, WithProduct } from '../records/purchase';
import { isSuccessfulPurchase } from '../records/purchasePredicates';

const MISSING_PRODUCT_ID = 'missingProduct';

// The negative validities keep a ticket of unknown length from claiming any.
const missingProduct = new Product(
  MISSING_PRODUCT_ID,
  'Ontbrekend product',
  'Missend product/missing product',
  Duration.fromObject({ hours: -1 }),
  0,
);
const missingValidity = Duration.fromObject({ hours: -2 });

/**
 * Kept by purchase id and apart from the copies, so that a new list of products makes a new copy
 * but no second warning.
 */
const warnedAbout = new Set<string>();
/** The same copy for as long as the products stay, so that no view is drawn again for nothing. */
const copies = new WeakMap<AnyPurchase, { products: Product[]; copy: AnyPurchase }>();

/** The purchase itself, or a copy with a product that views can show. */
export function ensurePurchaseHasProduct<Kind extends AnyPurchase>(
  purchase: Kind,
  products: Product[],
): WithProduct<Kind> {
  if (purchase.product?.validity) return purchase as WithProduct<Kind>;
  // Compares the array itself and not its contents. The slice keeps the old array when an answer
  // brings the same products, so the copy survives such a refresh.
  if (copies.get(purchase)?.products !== products) {
    const product = purchase.product
      ? fixMissingProductValidity(purchase, purchase.product)
      : fixMissingProduct(purchase, products);
    copies.set(purchase, { products, copy: purchase.cloneWithNewProduct(product) });
  }
  // The entry is there: either it matched, or it was set just above.
  return copies.get(purchase)!.copy as WithProduct<Kind>;
}

function fixMissingProduct(purchase: AnyPurchase, products: Product[]): Product {
  const { id, productId } = purchase;
  const product = products.find((one) => one.id === productId) ?? missingProduct;
  const template =
    'Purchase {PurchaseId} has no product. (ServiceId={ServiceId}) (ProductId={ProductId}) (Product.Id={Product.Id})';
  warnOnce(purchase, template, id, serviceIdOf(purchase), productId, product.id);
  return product;
}

function fixMissingProductValidity(purchase: AnyPurchase, product: Product): Product {
  const { id, displayName, description, priceEuroCents } = product;
  const template =
    'Purchased product {Product.Id}/{ProductId} has no validity. (PurchaseId={PurchaseId}) (ServiceId={ServiceId})';
  warnOnce(purchase, template, id, purchase.productId, purchase.id, serviceIdOf(purchase));
  return new Product(id, displayName, description, missingValidity, priceEuroCents);
}

function warnOnce({ id }: AnyPurchase, template: string, ...values: unknown[]): void {
  if (!warnedAbout.has(id)) Log.warn(template, ...values);
  warnedAbout.add(id);
}

function serviceIdOf(purchase: AnyPurchase): string | null {
  // Used for the log only. A pending or failed purchase has no tickets and gives null.
  return isSuccessfulPurchase(purchase) ? purchase.tickets[0].serviceId : null;
}
