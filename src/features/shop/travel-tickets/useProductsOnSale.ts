/*
 * Reads the products of one category from the store and joins them with the refresh that loads
 * them, as a query for QueryView.
 */
import { shallowEqual } from 'react-redux';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useKeptContent } from '@/design-system/query-view/useKeptContent';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';

export function useProductsOnSale(category: string) {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(barcodeStore);
  // shallowEqual compares the entries, so a new array with the same products causes no render.
  const products = useAppSelector(selectors.getProductsByCategories([category]), shallowEqual);
  // Without unwrap a failed refresh would still resolve, and the failure would go unnoticed.
  return useKeptContent(['products'], products, () => dispatch(actions.refreshProducts()).unwrap());
}
