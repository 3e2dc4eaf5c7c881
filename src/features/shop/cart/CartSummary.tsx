import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { Totals } from './cartTotals';

interface Props {
  totals: Totals;
  isEmpty: boolean;
  button: ReactNode;
}

/** The total price beside the button that leads to paying it. */
export function CartSummary({ totals: { subTotal, discount, total }, isEmpty, button }: Props) {
  const { total: label, free } = i18n.shop.shoppingCart;
  const amount = total === 0 && !isEmpty ? free : toEuro(total, true);
  return (
    <View style={styles.row}>
      <View
        accessible
        accessibilityLabel={label}
        accessibilityValue={{ text: amount }}
        style={flexStyles.flex1}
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
      <View style={flexStyles.flex1}>{button}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  struckThrough: { textDecorationLine: 'line-through' },
});
