/*
 * Sets the cart's total beside a button that the caller supplies; the amounts arrive computed and
 * are just formatted here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { Totals } from '../public/cart/cartTotals';

interface Props {
  totals: Totals;
  isEmpty: boolean;
  button: ReactNode;
}

/** The total price beside the button that leads to paying it. */
export function CartSummary({ totals: { subTotal, discount, total }, isEmpty, button }: Props) {
  const { total: label, free } = i18n.shop.shoppingCart;
  // Zero reads as free if the cart holds something, and as an amount if it is empty. With a
  // `subTotal` of 500, a `discount` of 100 and a `total` of 400, the 500 is struck through above
  // the 400.
  const amount = total === 0 && !isEmpty ? free : toEuro(total, true);
  // Read out as one element: the label with the amount to pay, without the struck-through price.
  return (
    <View style={styles.row}>
      <View
        accessible
        accessibilityLabel={label}
        accessibilityValue={{ text: amount }}
        style={styles.total}
        testID="cart-total"
      >
        <Text variant="label">{label}</Text>
        {total > 0 && discount > 0 && (
          <Text variant="label" style={styles.struckThrough}>
            {toEuro(subTotal, true)}
          </Text>
        )}
        <Text variant="heading4">{amount}</Text>
      </View>
      <View style={styles.button}>{button}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: styleConsts.spacing8 },
  total: { flexGrow: 1 },
  button: { minWidth: '50%' },
  struckThrough: { textDecorationLine: 'line-through' },
});
