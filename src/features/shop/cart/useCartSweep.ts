import { useEffect } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useIsAppActive } from '@/design-system/hooks/useIsAppActive';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';

const sweepMillis = 10_000;

/** Lines whose hold has ended leave while the cart is open; those counted down to nothing when it closes. */
export function useCartSweep(): void {
  const dispatch = useAppDispatch();
  const { removeExpiredItems, hideCart } = useService(shoppingCartStore).actions;
  const isAppActive = useIsAppActive();

  useEffect(() => {
    if (!isAppActive) return;
    dispatch(removeExpiredItems());
    const timer = setInterval(() => dispatch(removeExpiredItems()), sweepMillis);
    return () => clearInterval(timer);
  }, [isAppActive, dispatch, removeExpiredItems]);

  useEffect(() => () => void dispatch(hideCart()), [dispatch, hideCart]);
}
