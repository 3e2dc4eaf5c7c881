import type { AnyPurchase } from '../public/records/purchase';
import { isActivatedPurchase } from '../public/records/purchasePredicates';

/** An activated purchase has a page for each of its tickets; any other has one, under its own id. */
function pagesOf(purchase: AnyPurchase): string[] {
  return isActivatedPurchase(purchase) ? purchase.tickets.map(({ id }) => id) : [purchase.id];
}

export function carouselIdsOf(purchaseIds: string[], stored: AnyPurchase[]): string[] {
  return purchaseIds.flatMap((id) => stored.filter((purchase) => purchase.id === id).flatMap(pagesOf));
}

export function findCarouselIndexForPurchase(purchases: AnyPurchase[], purchase: AnyPurchase): number {
  return purchases.flatMap(pagesOf).indexOf(pagesOf(purchase)[0]!);
}
