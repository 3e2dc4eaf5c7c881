import { useIsFocused } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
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
 * Asks after every ticket when the traveller comes to the screen, and for as long as it is in front after unpaid ones
 * and after orders that have had no answer: every few seconds, and at once when the connection is back. Beneath the cart
 * it rests, or an order would vanish from there without a word.
 */
export function useTicketRefresh(isRestored: boolean): void {
  const dispatch = useAppDispatch();
  const { refreshAllPurchases, refreshPaymentPendingPurchases } = useService(barcodeStore).actions;
  const { refreshReservations } = useService(multiTicketingStore).actions;
  const ordering = useService(Ordering);
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();

  useEffectOnViewActive(() => {
    dispatch(refreshAllPurchases());
    dispatch(refreshReservations());
    ordering.askAgain();
  }, [isRestored]);

  useEffect(() => {
    if (!isFocused || !isAppActive) return;
    let isUnderWay = false;
    const poll = async () => {
      ordering.askAgain();
      if (isUnderWay) return;
      isUnderWay = true;
      await dispatch(refreshPaymentPendingPurchases());
      await dispatch(refreshReservations());
      isUnderWay = false;
    };
    const timer = setInterval(poll, pollMillis);
    // Out of the tunnel, a barcode is wanted at once.
    const stopWatching = onlineManager.subscribe((isOnline) => isOnline && poll());
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [isFocused, isAppActive, dispatch, ordering, refreshPaymentPendingPurchases, refreshReservations]);
}
