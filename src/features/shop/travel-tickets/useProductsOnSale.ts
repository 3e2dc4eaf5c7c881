import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';

/** The stored products at once, and fresh ones each time that the traveller comes to the screen. */
export function useProductsOnSale(category: string) {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(barcodeStore);
  const products = useAppSelector(selectors.getProductsByCategories([category]), shallowEqual);
  const [isRefreshing, setIsRefreshing] = useState(true);

  useEffectOnViewActive(async () => {
    setIsRefreshing(true);
    await dispatch(actions.refreshProducts());
    setIsRefreshing(false);
  });

  return { products, isLoading: isRefreshing && products.length === 0 };
}
