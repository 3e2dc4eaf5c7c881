import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';
import type { Checkout } from './Checkout';

/**
 * The traveller only gets to pay for tickets that are in storage: the system may close the app behind the browser.
 * Whatever keeps the page from opening, the order stands, and the traveller can try again without a new one.
 */
export async function goToPaymentPage(address: string, checkout: Checkout): Promise<void> {
  const { ticketsCannotBeKept, paymentPageNotOpened } = i18n.shop.errors;
  const offerAgain = (title: string, message: string) =>
    showAlert(title, message, [
      { text: i18n.general.close, style: 'cancel' },
      { text: i18n.shop.shoppingCart.buttonGoToPayment, onPress: () => goToPaymentPage(address, checkout) },
    ]);

  if (!(await checkout.isAllInStorage())) offerAgain(i18n.errorMessage.paymentFailed.message, ticketsCannotBeKept);
  else if (!(await openAddress(address))) offerAgain(paymentPageNotOpened.title, paymentPageNotOpened.message);
}
