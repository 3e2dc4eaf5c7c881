/*
 * Reads products, purchases and activations from the store for the views. Purchases are stored
 * with or without a product; each selector that returns them first filters the stored list and
 * then fills in the product from those available. The lists divide the purchases by state: not
 * paid, ready to activate, activated, and past their end. Selectors with an argument take it first
 * and return a function of the state.
 */
import type { RootState } from '@/app/store/RootState';
import { type Product, travelTicketsCategory } from '../records/product';
import type { AnyPurchase, UnactivatedPurchase, WithProduct } from '../records/purchase';
import {
  isActivatedPurchase,
  isExpiredPurchase,
  isNotExpiredPurchase,
  isNotHiddenPurchase,
  isSuccessfulPurchase,
  isUnactivatedPurchase,
} from '../records/purchasePredicates';
import type { ActivatedTicket } from '../records/ticket';
import { ensurePurchaseHasProduct } from './ensurePurchaseHasProduct';

const stored = (state: RootState) => state.barcodes.purchases;
const availableProducts = (state: RootState) => state.barcodes.products;
const getProductById = (id: string) => (state: RootState) => availableProducts(state).find((one) => one.id === id);

function withProducts<Kind extends AnyPurchase>(purchases: Kind[], state: RootState): WithProduct<Kind>[] {
  return purchases.map((purchase) => ensurePurchaseHasProduct(purchase, availableProducts(state)));
}

/** The lists are new at every read, and all but `allPurchases` go by the clock: views take them with `useTimedSelector`. */
export const barcodeSelectors = {
  availableProducts,
  getProductById,
  // Keeps the order and number of the ids: an unknown id leaves `undefined` in its place, and a
  // repeated one gives the product twice.
  getProductsByIds: (ids: string[]) => (state: RootState) => ids.map((id) => getProductById(id)(state)),
  // A product without a category counts as a travel ticket, so asking for `travelTicketsCategory`
  // finds those as well.
  getProductsByCategories:
    (categories: string[]) =>
    (state: RootState): Product[] =>
      availableProducts(state).filter(({ category }) => categories.includes(category || travelTicketsCategory)),

  allPurchases: (state: RootState) => withProducts(stored(state), state),
  // Pending and failed purchases, except failures older than 7 days.
  orderedPurchases: (state: RootState) =>
    withProducts(
      stored(state)
        .filter((purchase) => !isSuccessfulPurchase(purchase))
        .filter(isNotHiddenPurchase),
      state,
    ),
  unactivatedPurchases: (state: RootState) =>
    withProducts(stored(state).filter(isUnactivatedPurchase).filter(isNotExpiredPurchase), state),
  activatedPurchases: (state: RootState) =>
    withProducts(stored(state).filter(isActivatedPurchase).filter(isNotExpiredPurchase), state),
  // Holds both activated tickets whose time is over and those whose deadline passed without
  // activation. Together with the two lists above it covers the paid purchases.
  historyPurchases: (state: RootState) =>
    withProducts(stored(state).filter(isSuccessfulPurchase).filter(isExpiredPurchase), state),

  // `undefined` means that no activation is under way, whether it never began or has ended.
  getActivation: (purchaseId: string) => (state: RootState) =>
    state.barcodes.activations.find(({ id }) => id === purchaseId)?.state,

  // The id is that of a purchase as long as it is not activated, and that of a single ticket
  // afterwards. The purchases come first, so they win if both match. Expiry plays no part: a
  // ticket from the history is found too.
  getPurchaseOrActivatedTicket:
    (id: string) =>
    (state: RootState): WithProduct<UnactivatedPurchase> | WithProduct<ActivatedTicket> | undefined => {
      const unactivated = stored(state)
        .filter(isUnactivatedPurchase)
        .find((purchase) => purchase.id === id);
      if (unactivated) return ensurePurchaseHasProduct(unactivated, availableProducts(state));

      const isWanted = (ticket: ActivatedTicket) => ticket.id === id;
      // An activated purchase can hold several tickets, so the one that has the wanted ticket is
      // looked up first.
      const holder = stored(state)
        .filter(isActivatedPurchase)
        .find(({ tickets }) => tickets.some(isWanted));
      // The ticket is taken after its purchase has got a product, not before: a ticket gets its
      // product from the purchase that places it, and the stored one may have none. That is also
      // what the cast below relies on.
      const ticket = holder && ensurePurchaseHasProduct(holder, availableProducts(state)).tickets.find(isWanted);
      return ticket as WithProduct<ActivatedTicket> | undefined;
    },
};
