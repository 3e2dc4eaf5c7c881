/*
 * Shows purchases as summary rows: those with a payment pending, those that failed and those that
 * have expired. Each exported view builds just the status, a label with a value, and a shared
 * private view adds the icon, the name and the service id. The failed row alone carries an action,
 * which puts the same product in the cart and opens the cart.
 */
import type { DateTimeFormatOptions } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { shoppingCartStore } from '@/features/shop/public/cart/shoppingCartStore';
import { i18n } from '@/localisation/v2/i18n';
import { getTicketProductIcon } from '../public/cards/productIcons';
import { getBarcodeProductName } from '../public/cards/productNames';
import type { AnyPurchase, PaidPurchase, WithProduct } from '../public/records/purchase';
import { endOf, isSuccessfulPurchase } from '../public/records/purchasePredicates';
import { type RowStatus, SummaryRow } from './SummaryRow';

/**
 * Asks for two digits for day and month, so 5 March 2031 is written with 05, 03 and 2031.
 */
const paddedDate: DateTimeFormatOptions = { day: '2-digit', month: '2-digit', year: 'numeric' };

export function OrderedPurchaseView({ purchase }: { purchase: WithProduct<AnyPurchase> }) {
  const { paymentStatus: label, paymentStatuses } = i18n.shop.myTickets;
  const status = { label, value: paymentStatuses.pending, isWaiting: true };
  return <SummarizedPurchaseView purchase={purchase} status={status} />;
}

/** Its payment was broken off or came too late. */
export function FailedPurchaseView({ purchase }: { purchase: WithProduct<AnyPurchase> }) {
  const dispatch = useAppDispatch();
  const navigator = useAppNavigator();
  const { addItem } = useService(shoppingCartStore).actions;
  const { paymentStatus: label, paymentStatuses, buyAgain } = i18n.shop.myTickets;

  // Adds the product by its id and leaves the failed purchase itself untouched. The item is
  // dispatched before the cart opens, and the navigation doesn't wait for a result.
  function buy() {
    dispatch(addItem(purchase.productId));
    navigator.showShoppingCart();
  }

  const status = { label, value: paymentStatuses.failed, action: { text: buyAgain, onPress: buy } };
  return <SummarizedPurchaseView purchase={purchase} status={status} />;
}

export function HistoryPurchaseView({ purchase }: { purchase: WithProduct<PaidPurchase> }) {
  const status = { label: i18n.shop.myTickets.expiredOn, value: toLocalString(endOf(purchase), paddedDate) };
  return <SummarizedPurchaseView purchase={purchase} status={status} />;
}

/**
 * `tickets` can be read only after `isSuccessfulPurchase` has narrowed the type, so other
 * purchases get no detail. Of a group the first ticket's service id stands for all.
 */
function SummarizedPurchaseView({ purchase, status }: { purchase: WithProduct<AnyPurchase>; status: RowStatus }) {
  const { id, product } = purchase;
  return (
    <SummaryRow
      icon={getTicketProductIcon(product)}
      name={getBarcodeProductName(product)}
      detail={isSuccessfulPurchase(purchase) ? purchase.tickets[0].serviceId : undefined}
      status={status}
      testID={`ticket_${product.id}_${id}`}
    />
  );
}
