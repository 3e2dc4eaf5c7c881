import type { AppNavigator } from '@/app/navigation/AppNavigator';
import { offerAction } from '@/design-system/modals/offerAction';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import type { UnpaidOrder } from './order';

/** Opens My Tickets beneath the payment page, for when the traveller comes back. */
export async function goToPaymentPage(order: UnpaidOrder, navigator: AppNavigator): Promise<void> {
  navigator.showMyTickets();
  if (!(await openAddress(order.paymentPage))) offerPayment(order, navigator);
}

/** For an order that is answered while the traveller does something else, and for a page that the browser has blocked. */
export function offerPayment(order: UnpaidOrder, navigator: AppNavigator): void {
  const { title, message } = i18n.shop.errors.paymentPageNotOpened;
  offerAction(title, message, {
    text: i18n.shop.shoppingCart.buttonGoToPayment,
    onPress: () => goToPaymentPage(order, navigator),
  });
}
