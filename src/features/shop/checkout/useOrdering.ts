/*
 * Leads the traveller from a press on pay to the payment page, the tickets or an explanation.
 * Ordering does the placing; this hook decides how its outcome is told. Someone still waiting in
 * the cart is taken onward, while someone who has moved on gets an offer to press. Outcomes that
 * come in later, or when the app asks again, take that second way.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import type { AppNavigator } from '@/app/navigation/AppNavigator';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { initializeStore } from '@/app/store/initializeStore';
import { withTimeout } from '@/app/time/waiting';
import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import { offerAction } from '@/design-system/modals/offerAction';
import { i18n } from '@/localisation/v2/i18n';
import type { CartItem } from '../public/cart/cartItem';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';
import { goToPaymentPage, offerPayment } from '../public/orders/goToPaymentPage';
import { Ordering } from '../public/orders/Ordering';
import type { Outcome } from '../public/orders/order';
import { tellFailure } from './tellFailure';

/**
 * Shared by each use of the hook, so that a newly opened cart finds the order that an earlier one
 * started.
 */
const mutationKey = ['order'];
/**
 * One minute. It limits how long the cart waits, not the order itself.
 */
const longestWaitMillis = 60_000;

/** One order at a time in the whole app: also when the cart is closed and opened again while one is under way. */
export function useOrdering() {
  const ordering = useService(Ordering);
  const explain = useService(tellFailure);
  const store = useService(initializeStore);
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const queryClient = useQueryClient();

  async function order(lines: CartItem[]) {
    // Kept apart from the wait, because its outcome is still needed after the wait has ended.
    const placing = ordering.place(lines);
    const outcome = await withTimeout(placing, longestWaitMillis).catch(() => undefined);
    if (outcome) return leadOn(outcome);
    // Once this is told the mutation ends and the button is free again, while the late answer
    // still goes to tellLater.
    explain({ state: 'failed', reason: 'unanswered' });
    placing.then(tellLater);
  }

  /** For a traveller who has waited in the cart. */
  function leadOn(outcome: Outcome) {
    if (outcome.state === 'failed') return explain(outcome);
    // Read from the store now and not from a render, since the cart may have changed during the
    // wait. Lines that are left in it keep the traveller here, with an offer in place of a jump.
    const isCartDone = shoppingCartSelectors.totalItems(store.getState()) === 0;
    if (!navigation.isFocused() || !isCartDone) return tellLater(outcome);

    // The cart closes first, so that it isn't what the traveller comes back to.
    navigation.goBack();
    if (outcome.state === 'unpaid') goToPaymentPage(outcome, navigator);
    else navigator.showMyTickets();
  }

  /** For one who has gone on meanwhile. A failure shows at the next press. */
  function tellLater(outcome: Outcome) {
    if (outcome.state === 'unpaid') offerPayment(outcome, navigator);
    if (outcome.state === 'free') offerMyTickets(navigator);
  }

  useWhenActive(() => {
    // The traveller may be on any screen when these outcomes arrive, so they are offered and don't
    // navigate by themselves.
    ordering.askAgain().then((outcomes) => outcomes.forEach(tellLater));
  });

  const { mutate } = useMutation({ mutationKey, mutationFn: order });
  return {
    isOrdering: useIsMutating({ mutationKey }) > 0,
    order(lines: CartItem[]) {
      // Asks the client at the press itself: isOrdering dates from the last render, and a quick
      // second tap could slip past it.
      if (!queryClient.isMutating({ mutationKey })) mutate(lines);
    },
  };
}

/**
 * For an order without anything to pay. The tickets open on the press, so nobody is pulled off the
 * screen they are on.
 */
function offerMyTickets(navigator: AppNavigator): void {
  const { paymentPageNotOpened, orderIsFree } = i18n.shop.errors;
  offerAction(paymentPageNotOpened.title, orderIsFree, {
    text: i18n.shop.myTicketsTitle,
    onPress: () => navigator.showMyTickets(),
  });
}
