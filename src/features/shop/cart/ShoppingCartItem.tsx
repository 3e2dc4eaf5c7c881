/*
 * Draws the cart line of a ticket that is known by its product id. The line brings the id with a
 * count or a discount, and the barcode store's product supplies the icon, name, price and
 * description. Presses on the counter are dispatched to the cart store, and the new count comes
 * back through `item`.
 */
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { getTicketProductIcon } from '@/features/tickets/public/cards/productIcons';
import { barcodeProductToViewModel } from '@/features/tickets/public/cards/productNames';
import { isNightBusTicket } from '@/features/tickets/public/records/product';
import { barcodeSelectors } from '@/features/tickets/public/store/barcodeSelectors';
import { i18n } from '@/localisation/v2/i18n';
import { TicketKind, type VelunoItem } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { CartCard } from './CartCard';
import { TicketCounter } from './TicketCounter';

/** A line of the operator's tickets. One with an action code is a single ticket, and leaves when its hold ends. */
export function ShoppingCartItem({ item, cartIsFull }: { item: VelunoItem; cartIsFull: boolean }) {
  const dispatch = useAppDispatch();
  const { actions } = useService(shoppingCartStore);
  const product = useAppSelector(barcodeSelectors.getProductById(item.productId));
  // Without the product there is no name or price to show, so the line draws nothing. The hooks
  // have to stay above this return, because React needs the same hooks on each draw.
  if (!product) return null;

  const { name, description, priceEuroCents } = barcodeProductToViewModel(product);
  const Icon = getTicketProductIcon(product);
  const isNight = isNightBusTicket(product.id);
  // Settles two things below: whether the price is shown with its discount, and whether there is a
  // counter.
  const hasCode = item.kind === TicketKind.itemWithActionCode;

  // For other than night tickets `isNight && styles.nightColumn` is `false`, which a style array
  // skips, so the card keeps its usual column colour. The counter's actions take the product id
  // and change the cart by dispatch; nothing is counted here.
  return (
    <CartCard
      picture={<Icon fill={Colors.white} style={isNight ? styles.nightIcon : iconSizeStyles.extraLarge} />}
      pictureColumnStyle={isNight && styles.nightColumn}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text variant="heading5">{name}</Text>
          {hasCode ? (
            <ActionCodeTicketDetails price={priceEuroCents} discount={item.discountAmountCents} />
          ) : (
            <Text>{toEuro(priceEuroCents, true)}</Text>
          )}
          <Text variant="caption">{description}</Text>
        </View>
        {!hasCode && (
          <TicketCounter
            name={name}
            count={item.count}
            cartIsFull={cartIsFull}
            onDecrement={() => dispatch(actions.removeItem(product.id))}
            onIncrement={() => dispatch(actions.addItem(product.id))}
          />
        )}
      </View>
    </CartCard>
  );
}

/**
 * Both amounts are in euro cents. A discount that reaches or passes the price shows as free, so no
 * negative amount can appear: 400 with a discount of 500 is free, while 400 with 150 shows 400
 * struck through beside 250.
 */
function ActionCodeTicketDetails({ price, discount }: { price: number; discount: number }) {
  if (discount >= price) return <Text variant="heading5">{i18n.shop.shoppingCart.free}</Text>;
  return (
    <View style={styles.prices}>
      <Text style={styles.struckThrough}>{toEuro(price, true)}</Text>
      <Text variant="heading5" color={Colors.bloodOrange}>
        {toEuro(price - discount, true)}
      </Text>
    </View>
  );
}

/**
 * The row may wrap, so on a narrow screen or with large type the counter moves below the texts.
 */
const styles = StyleSheet.create({
  nightColumn: { backgroundColor: Colors.squidInk },
  nightIcon: { width: 40, height: 40 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: styleConsts.spacing8,
  },
  texts: { flexShrink: 1 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: styleConsts.spacing8 },
  struckThrough: { textDecorationLine: 'line-through' },
});
