import type { AnyPurchase } from '../public/records/purchase';
import { isActivatedPurchase } from '../public/records/purchasePredicates';

/** An activated purchase has a page for each of its tickets; any other has one, under its own id. */
function pagesOf(purchase: AnyPurchase): string[] {
  return isActivatedPurchase(purchase) ? purchase.tickets.map(({ id }) => id) : [purchase.id];
}

export function carouselIdsOf(purchaseIds: string[], stored: AnyPurchase[]): string[] {
  return purchaseIds.flatMap((id) => stored.filter((purchase) => purchase.id === id).flatMap(pagesOf));
}

/** Where a purchase or ticket stands by now. A group that has been activated is found at its first ticket. */
export function findPage(pages: string[], id: string, stored: AnyPurchase[]): number {
  const [firstTicket = id] = carouselIdsOf([id], stored);
  return Math.max(0, pages.indexOf(id), pages.indexOf(firstTicket));
}
