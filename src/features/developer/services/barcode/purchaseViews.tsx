import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { Card } from '@/design-system/cards/Card';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { AnyPurchase } from '@/features/tickets/public/records/purchase';
import { isActivatedPurchase } from '@/features/tickets/public/records/purchasePredicates';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { TestButton, TestSection } from './TestSection';

export function AllPurchasesView() {
  const dispatch = useAppDispatch();
  const { selectors, actions } = useService(barcodeStore);
  const purchases = useTimedSelector(selectors.allPurchases);

  return (
    <TestSection heading="Purchases payment status">
      {purchases.map((purchase) => (
        <PurchaseCard key={purchase.id} id={purchase.id}>
          <PaymentLines purchase={purchase} />
          <Text>{`Activated: ${isActivatedPurchase(purchase) ? 'yes' : 'no'}`}</Text>
        </PurchaseCard>
      ))}
      <TestButton text="refresh all purchases and products" onPress={() => dispatch(actions.refreshAll())} />
      <TestButton
        text="refresh payment pending purchases"
        onPress={() => dispatch(actions.refreshPaymentPendingPurchases())}
      />
    </TestSection>
  );
}

export function ActivatedPurchasesView() {
  const purchases = useTimedSelector(useService(barcodeStore).selectors.activatedPurchases);
  return (
    <PurchaseList heading="Activated purchases" purchases={purchases}>
      {({ validFrom, expiresOn, tickets }) => (
        <>
          <Text>{`Valid from: ${validFrom.toISO()}`}</Text>
          <Text>{`Expires on: ${expiresOn.toISO()}`}</Text>
          {tickets.map(({ id, barcode }) => (
            <View key={id}>
              <Text>{`Ticket id: ${id}`}</Text>
              <Image
                source={{ uri: barcode }}
                resizeMode="contain"
                accessibilityLabel="Barcode"
                style={styles.barcode}
              />
            </View>
          ))}
        </>
      )}
    </PurchaseList>
  );
}

export function UnactivatedPurchasesView() {
  const dispatch = useAppDispatch();
  const { selectors, actions } = useService(barcodeStore);
  const purchases = useTimedSelector(selectors.unactivatedPurchases);
  return (
    <PurchaseList heading="Unactivated purchases" purchases={purchases}>
      {({ id, activateBefore }) => (
        <>
          <Text>{`Activate before: ${activateBefore}`}</Text>
          <TestButton text="Activate" onPress={() => dispatch(actions.activatePurchase(id))} />
        </>
      )}
    </PurchaseList>
  );
}

export function OrderedPurchases() {
  const purchases = useTimedSelector(useService(barcodeStore).selectors.orderedPurchases);
  return (
    <PurchaseList heading="Ordered (pending/failed) purchase" purchases={purchases}>
      {(purchase) => <PaymentLines purchase={purchase} />}
    </PurchaseList>
  );
}

export function HistoryPurchases() {
  const purchases = useTimedSelector(useService(barcodeStore).selectors.historyPurchases);
  return (
    <PurchaseList heading="Expired purchases" purchases={purchases}>
      {(purchase) => isActivatedPurchase(purchase) && <Text>{`Expired on: ${purchase.expiresOn}`}</Text>}
    </PurchaseList>
  );
}

interface PurchaseListProps<Kind> {
  heading: string;
  purchases: Kind[];
  /** What stands below a purchase's id. */
  children: (purchase: Kind) => ReactNode;
}

function PurchaseList<Kind extends AnyPurchase>({ heading, purchases, children }: PurchaseListProps<Kind>) {
  return (
    <TestSection heading={heading}>
      {purchases.length === 0 && <Text>-</Text>}
      {purchases.map((purchase) => (
        <PurchaseCard key={purchase.id} id={purchase.id}>
          {children(purchase)}
        </PurchaseCard>
      ))}
    </TestSection>
  );
}

function PurchaseCard({ id, children }: { id: string; children: ReactNode }) {
  return (
    <Card style={styles.card}>
      <Text>{`Id: ${id}`}</Text>
      {children}
    </Card>
  );
}

function PaymentLines({ purchase }: { purchase: AnyPurchase }) {
  return (
    <>
      <Text>{`Product: ${purchase.product?.id ?? 'nee'}`}</Text>
      <Text>{`Payment status: ${purchase.paymentStatus}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing4, padding: styleConsts.spacing12 },
  barcode: { width: 50, height: 50 },
});
