import { useEffect } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { useIsAppActive } from '@/design-system/hooks/useIsAppActive';
import { multiTicketingStore } from '@/features/shop/public/attractions/multiTicketingStore';
import { Ordering } from '@/features/shop/public/orders/Ordering';
import { barcodeStore } from '../public/store/barcodeStore';

const pollMillis = 10_000;

/**
 * Asks after every ticket when the traveller comes to the screen, and for as long as it is open after unpaid ones and
 * after orders that have had no answer.
 */
export function useTicketRefresh(isRestored: boolean): void {
  const dispatch = useAppDispatch();
  const { refreshAllPurchases, refreshPaymentPendingPurchases } = useService(barcodeStore).actions;
  const { refreshReservations } = useService(multiTicketingStore).actions;
  const ordering = useService(Ordering);
  const isAppActive = useIsAppActive();

  useEffectOnViewActive(() => {
    dispatch(refreshAllPurchases());
    dispatch(refreshReservations());
    ordering.askAgain();
  }, [isRestored]);

  useEffect(() => {
    if (!isAppActive) return;
    let isUnderWay = false;
    const timer = setInterval(async () => {
      ordering.askAgain();
      if (isUnderWay) return;
      isUnderWay = true;
      await dispatch(refreshPaymentPendingPurchases());
      await dispatch(refreshReservations());
      isUnderWay = false;
    }, pollMillis);
    return () => clearInterval(timer);
  }, [isAppActive, dispatch, ordering, refreshPaymentPendingPurchases, refreshReservations]);
}
