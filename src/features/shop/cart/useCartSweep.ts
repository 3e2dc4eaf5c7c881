import { useEffect } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { CartItem } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { sweepCart } from './sweepCart';

/** What can no longer be ordered leaves as soon as it is missing in the list; lines counted down to nothing with the cart. */
export function useCartSweep(items: CartItem[]): void {
  const dispatch = useAppDispatch();
  const sweep = useService(sweepCart);
  const { hideCart } = useService(shoppingCartStore).actions;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the list is when to look
  useEffect(sweep, [items, sweep]);
  useEffect(() => () => void dispatch(hideCart()), [dispatch, hideCart]);
}
