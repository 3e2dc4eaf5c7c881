import type { DateTimeFormatOptions } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';
import { i18n } from '@/localisation/v2/i18n';
import { getTicketProductIcon } from '../public/cards/productIcons';
import { getBarcodeProductName } from '../public/cards/productNames';
import type { AnyPurchase, PaidPurchase, WithProduct } from '../public/records/purchase';
import { endOf, isPendingPurchase, isSuccessfulPurchase } from '../public/records/purchasePredicates';
import { type RowStatus, SummaryRow } from './SummaryRow';

const paddedDate: DateTimeFormatOptions = { day: '2-digit', month: '2-digit', year: 'numeric' };

export function OrderedPurchaseView({ purchase }: { purchase: WithProduct<AnyPurchase> }) {
  const { paymentStatus: label, paymentStatuses } = i18n.shop.myTickets;
  const status = { label, value: paymentStatuses[purchase.paymentStatus], isWaiting: isPendingPurchase(purchase) };
  return <SummarizedPurchaseView purchase={purchase} status={status} />;
}

export function HistoryPurchaseView({ purchase }: { purchase: WithProduct<PaidPurchase> }) {
  const status = { label: i18n.shop.myTickets.expiredOn, value: toLocalString(endOf(purchase), paddedDate) };
  return <SummarizedPurchaseView purchase={purchase} status={status} />;
}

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
