import { useNavigation } from '@react-navigation/native';
import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { withTimeout } from '@/app/time/waiting';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { CartItem } from '../public/cart/cartItem';
import { explainError } from '../public/ticketing/describeError';
import { PaymentUrlNoPayment } from '../public/ticketing/MultiTicketingService';
import { Checkout } from './Checkout';
import { goToPaymentPage } from './goToPaymentPage';

const mutationKey = ['order'];

/** Nothing has been paid by then. Should the answer still come, its tickets are kept all the same. */
const longestWaitMillis = 60_000;

/** One order at a time in the whole app: also when the cart is closed and opened again while one is under way. */
export function usePayment() {
  const checkout = useService(Checkout);
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const queryClient = useQueryClient();

  async function orderAndPay(items: CartItem[]) {
    if (!(await checkout.isAllInStorage())) return showFailure(i18n.shop.errors.ticketsCannotBeKept);
    const paymentUri = await withTimeout(checkout.placeOrder(items), longestWaitMillis);
    if (navigation.isFocused()) navigation.goBack();

    if (paymentUri === PaymentUrlNoPayment) {
      const isKept = await checkout.isAllInStorage();
      navigator.showMyTickets();
      if (!isKept) showAlert(i18n.shop.myTicketsTitle, i18n.shop.errors.ticketsNotKeptYet);
    } else if (paymentUri) {
      await goToPaymentPage(paymentUri, checkout);
    }
  }

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: orderAndPay,
    onError: (error) => showFailure(explainError(error)),
  });

  return {
    isPaying: useIsMutating({ mutationKey }) > 0,
    pay(items: CartItem[]) {
      if (!queryClient.isMutating({ mutationKey })) mutate(items);
    },
  };
}

function showFailure(message: string): void {
  showAlert(i18n.errorMessage.paymentFailed.message, message);
}
