/*
 * Shows the total of an unpaid order next to a button that takes the traveller to its payment
 * page.
 */
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { goToPaymentPage } from '@/features/shop/public/orders/goToPaymentPage';
import type { UnpaidOrder } from '@/features/shop/public/orders/order';
import { i18n } from '@/localisation/v2/i18n';

/** The way back to the payment page, for as long as the order can be paid. */
export function OrderToPay({ order }: { order: UnpaidOrder }) {
  // Fetched here and passed along, because goToPaymentPage runs on a press, when hooks can't be
  // called.
  const navigator = useAppNavigator();
  // Borrows the shopping cart's texts, so a change to those shows up here as well.
  const { total, buttonGoToPayment } = i18n.shop.shoppingCart;
  return (
    <View style={styles.row}>
      <View style={styles.total}>
        <Text variant="label">{total}</Text>
        <Text variant="heading5">{toEuro(order.total, true)}</Text>
      </View>
      <TextButton variant="primary" text={buttonGoToPayment} onPress={() => goToPaymentPage(order, navigator)} />
    </View>
  );
}

/**
 * The total grows to fill the line, which pushes the button to the far side. If the two don't fit
 * together, the button moves to a line below.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    marginBottom: styleConsts.spacing12,
    marginHorizontal: styleConsts.spacing16,
  },
  total: { flexGrow: 1 },
});
