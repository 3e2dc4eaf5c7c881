import { onlyUnique } from '@/app/lists/lists';
import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { filterExpiredItems, filterItemsWithoutTickets, TicketKind, without } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { orderSelectors } from '../public/orders/orderStore';
import { nameOfLine } from './nameOfLine';

/** Takes out the lines whose time is up and the tickets that are no longer on sale, and tells the traveller. */
export function sweepCart(injector: Injector) {
  const { dispatch, getState } = injector.resolve(initializeStore);
  const { takeOut } = injector.resolve(shoppingCartStore).actions;

  return (): void => {
    const { shoppingCart, barcodes } = getState();
    const { products } = barcodes;
    // An order that is under way may be in time.
    const ordered = orderSelectors.sentOrders(getState()).flatMap(({ lines }) => lines);
    const lines = without(shoppingCart.items, ordered).filter(filterItemsWithoutTickets);
    const tooLate = lines.filter((line) => !filterExpiredItems(line));
    const notOnSale = lines.filter(
      (line) => line.kind !== TicketKind.itemMultiTicket && !products.some(({ id }) => id === line.productId),
    );
    // Without products the app hasn't heard yet what is on sale.
    const taken = products.length > 0 ? [...tooLate, ...notOnSale] : tooLate;
    if (taken.length === 0) return;

    dispatch(takeOut(taken));
    const texts = i18n.shop.shoppingCart.taken;
    const reasons = taken.map((line) => {
      const ticket = nameOfLine(line, products);
      return ticket ? formatString(texts.tooLate, { ticket }) : texts.notOnSale;
    });
    showAlert(texts.title, reasons.filter(onlyUnique).join('\n'));
  };
}
