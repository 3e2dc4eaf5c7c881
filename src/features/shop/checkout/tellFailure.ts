/*
 * Turns a failed order into a message. The outer function fetches the store and the cart's actions
 * once, and returns the function that is called for each failure. Most of its work is choosing
 * between a plain alert and an offer to remove the line that was refused.
 */
import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { offerAction } from '@/design-system/modals/offerAction';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { nameOfLine } from '../cart/nameOfLine';
import { type CartItem, TicketKind } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import type { OrderFailure } from '../public/orders/order';
import { explainError } from '../public/ticketing/describeError';

/** Says why an order has not come about. A line that the back office turns down can be taken out at once. */
export function tellFailure(injector: Injector) {
  const { dispatch, getState } = injector.resolve(initializeStore);
  const { takeOut } = injector.resolve(shoppingCartStore).actions;

  function offerToTakeOut(line: CartItem, error: unknown): void {
    const texts = i18n.shop.errors.lineRefused;
    // Products are read at the moment of the failure, so the name comes from the list as it is
    // then.
    const ticket = nameOfLine(line, getState().barcodes.products);
    // A refused reservation gets a fixed text about the visit; for other tickets the error itself
    // is explained.
    const reason = line.kind === TicketKind.itemMultiTicket ? texts.visitNotHeld : explainError(error);
    offerAction(formatString(texts.title, { ticket }), reason, {
      text: texts.takeOut,
      // The line leaves the cart only on this press; a traveller who declines keeps it.
      onPress: () => dispatch(takeOut([line])),
    });
  }

  // The order of the tests matters: the first two reasons concern the order as a whole and win
  // even if a line is given. The error is only explained in the remaining cases, which is why
  // 'unanswered' can be passed without one.
  return ({ reason, error, line }: OrderFailure): void => {
    const { orderUnanswered, ticketsCannotBeKept } = i18n.shop.errors;
    const { message: title } = i18n.errorMessage.paymentFailed;
    if (reason === 'unanswered') showAlert(orderUnanswered.title, orderUnanswered.message);
    else if (reason === 'notKept') showAlert(title, ticketsCannotBeKept);
    else if (line) offerToTakeOut(line, error);
    else showAlert(title, explainError(error));
  };
}
