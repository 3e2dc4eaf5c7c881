import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { ActionCodeView } from './ActionCodeView';
import {
  ActivatedPurchasesView,
  AllPurchasesView,
  HistoryPurchases,
  OrderedPurchases,
  UnactivatedPurchasesView,
} from './purchaseViews';
import { TestSection } from './TestSection';

export function BarcodeTestScreen() {
  const dispatch = useAppDispatch();
  const { refreshAll } = useService(barcodeStore).actions;
  useEffect(() => void dispatch(refreshAll()), [dispatch, refreshAll]);

  return (
    <ScrollViewScreen contentContainerStyle={styles.content}>
      <ActionCodeView />
      <ProductsView />
      <AllPurchasesView />
      <ActivatedPurchasesView />
      <UnactivatedPurchasesView />
      <OrderedPurchases />
      <HistoryPurchases />
    </ScrollViewScreen>
  );
}

function ProductsView() {
  const products = useAppSelector(useService(barcodeStore).selectors.availableProducts);
  return (
    <TestSection heading="Products">
      {products.map(({ id, description }) => (
        <Text key={id}>{description}</Text>
      ))}
    </TestSection>
  );
}

const { spacing16, screenBottomPadding } = styleConsts;

const styles = StyleSheet.create({
  content: { gap: spacing16, padding: spacing16, paddingBottom: screenBottomPadding },
});
