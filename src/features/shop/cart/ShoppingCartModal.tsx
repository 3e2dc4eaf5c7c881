import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { barcodeSelectors } from '@/features/tickets/public/store/barcodeSelectors';
import { i18n } from '@/localisation/v2/i18n';
import { AlgemeneVoorwaardenEnFactuur } from '../checkout/AlgemeneVoorwaardenEnFactuur';
import { InvoiceRequest } from '../checkout/InvoiceRequest';
import { termsOf } from '../checkout/terms';
import { usePayment } from '../checkout/usePayment';
import { FlexBottomPanel } from '../FlexBottomPanel';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';
import { invoiceSelectors } from '../public/invoice/invoiceStore';
import { CartLines } from './CartLines';
import { CartSummary } from './CartSummary';
import { CartWarning } from './CartWarning';
import { calculateTotals } from './cartTotals';
import { useCartSweep } from './useCartSweep';

export function ShoppingCartModal() {
  useCartSweep();
  const items = useTimedSelector(shoppingCartSelectors.allItems);
  const products = useAppSelector(barcodeSelectors.availableProducts);
  const isInvoiceWanted = useAppSelector(invoiceSelectors.isInvoiceWanted);
  const { isPaying, pay } = usePayment();
  /** The lines that the sheet was opened for: when one of them runs out, the traveller first sees what is left. */
  const [confirming, setConfirming] = useState<typeof items>();

  const texts = i18n.shop.shoppingCart;
  const totals = calculateTotals(items, products);
  const terms = termsOf(items);
  const isFree = totals.total === 0;
  const isEmpty = items.length === 0;
  const isSheetOpen = confirming === items;

  const payButton = (
    <TextButton
      variant="primary"
      text={isFree || isInvoiceWanted ? texts.buttonContinue : texts.buttonPay}
      disabled={isEmpty}
      isLoading={isPaying}
      onPress={() => (terms.hasTerms || isInvoiceWanted ? setConfirming(items) : pay(items))}
    />
  );

  return (
    <Screen>
      <View style={flexStyles.flex1} aria-hidden={isSheetOpen} pointerEvents={isPaying ? 'none' : 'auto'}>
        <CartLines items={items} />
        <FlexBottomPanel>
          {isEmpty && <CartWarning text={texts.emptyShoppingCart} />}
          {!isFree && <InvoiceRequest />}
          <CartSummary totals={totals} isEmpty={isEmpty} button={payButton} />
        </FlexBottomPanel>
      </View>
      {isSheetOpen && (
        <AlgemeneVoorwaardenEnFactuur
          terms={terms}
          shouldInvoiceBeSent={isInvoiceWanted && !isFree}
          buttonText={isFree ? texts.buttonContinue : texts.buttonGoToPayment}
          isLoading={isPaying}
          onAgree={() => pay(items)}
          onCancel={() => setConfirming(undefined)}
        />
      )}
    </Screen>
  );
}
