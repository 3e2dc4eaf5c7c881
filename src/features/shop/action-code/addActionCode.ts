import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { type ActionCodeDiscount, AmyyonService } from '@/features/tickets/public/amyyon/AmyyonService';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';

/** Reserves a code and puts its ticket into the cart. A code is only reserved for a ticket that the cart can take and show. */
export function addActionCode(injector: Injector) {
  const { dispatch, getState } = injector.resolve(initializeStore);
  const barcodes = injector.resolve(barcodeStore);
  const cart = injector.resolve(shoppingCartStore);
  const isCartFull = () => cart.selectors.cartIsFull(getState());

  return async (code: string): Promise<ActionCodeDiscount | 'cartIsFull'> => {
    if (isCartFull()) return 'cartIsFull';
    if (barcodes.selectors.availableProducts(getState()).length === 0) {
      await dispatch(barcodes.actions.refreshProducts()).unwrap();
    }
    const discount = await injector.resolve(AmyyonService).reserveActionCode(code);
    if (isCartFull()) return 'cartIsFull';
    dispatch(cart.actions.addFromActionCode(discount));
    return discount;
  };
}
