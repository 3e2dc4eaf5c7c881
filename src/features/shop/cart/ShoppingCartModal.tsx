/*
 * Brings the cart from its lines to an order. Items, products and the wish for an invoice come
 * from the stores, and totals and terms are worked out from them on each draw. The pay button
 * orders at once, unless there are terms to agree to or an invoice is wanted; then it opens a
 * sheet, and agreeing there places the order.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { isStepBack } from '@/app/navigation/isStepBack';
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
import { useOrdering } from '../checkout/useOrdering';
import { FlexBottomPanel } from '../FlexBottomPanel';
import { calculateTotals } from '../public/cart/cartTotals';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';
import { invoiceSelectors } from '../public/invoice/invoiceStore';
import { CartLines } from './CartLines';
import { CartSummary } from './CartSummary';
import { CartWarning } from './CartWarning';
import { useCartSweep } from './useCartSweep';
import { useIsRemovingReservation } from './useRemoveReservation';

export function ShoppingCartModal() {
  const navigation = useNavigation();
  const items = useTimedSelector(shoppingCartSelectors.allItems);
  useCartSweep(items);
  const products = useAppSelector(barcodeSelectors.availableProducts);
  const isInvoiceWanted = useAppSelector(invoiceSelectors.isInvoiceWanted);
  const { isOrdering, order } = useOrdering();
  // What is being removed may not be paid for.
  const isBusy = useIsRemovingReservation() || isOrdering;
  /** The lines that the sheet was opened for: when one of them runs out, the traveller first sees what is left. */
  const [confirming, setConfirming] = useState<typeof items>();

  const texts = i18n.shop.shoppingCart;
  const totals = calculateTotals(items, products);
  const terms = termsOf(items);
  const isFree = totals.total === 0;
  const isEmpty = items.length === 0;
  // Compares the arrays by identity, so the selector has to return the same array while the cart
  // is unchanged. A new array closes the sheet with no call to `setConfirming`. At first
  // `confirming` is undefined, which equals no array.
  const isSheetOpen = confirming === items;
  // Back closes the sheet first.
  usePreventRemove(isSheetOpen && !isOrdering, ({ data: { action } }) => {
    // The hook has held the action back. A step back is spent on closing the sheet, while another
    // action, such as a move to a different screen, is dispatched again so that it still happens.
    if (isStepBack(action)) setConfirming(undefined);
    else navigation.dispatch(action);
  });

  // Pressing stores the very array on screen, which is what opens the sheet. `isLoading` covers a
  // running removal as well as a running order.
  const payButton = (
    <TextButton
      variant="primary"
      text={isFree || isInvoiceWanted ? texts.buttonContinue : texts.buttonPay}
      disabled={isEmpty}
      isLoading={isBusy}
      onPress={() => (terms.hasTerms || isInvoiceWanted ? setConfirming(items) : order(items))}
    />
  );

  // Behind an open sheet the cart is hidden from screen readers, and during an order it takes no
  // touches, so the lines cannot be edited by hand meanwhile. The wish for an invoice may outlast
  // the price it was made for, so it is passed on just when the total is not zero.
  return (
    <Screen>
      <View style={flexStyles.flex1} aria-hidden={isSheetOpen} pointerEvents={isOrdering ? 'none' : 'auto'}>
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
          isLoading={isBusy}
          onAgree={() => order(items)}
          onCancel={() => setConfirming(undefined)}
        />
      )}
    </Screen>
  );
}
