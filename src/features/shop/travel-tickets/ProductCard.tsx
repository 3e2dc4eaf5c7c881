/*
 * Shows a product as a small ticket with its name, description and price, all of it one button
 * that buys. A press goes to the store first and to the navigator second, and only while the
 * card's screen has the focus.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { iconStubOf } from '@/features/tickets/public/cards/productIcons';
import { barcodeProductToViewModel } from '@/features/tickets/public/cards/productNames';
import { SmallTicket } from '@/features/tickets/public/cards/SmallTicket';
import {
  SmallTicketBodyNameDescription,
  SmallTicketRightPrice,
} from '@/features/tickets/public/cards/smallTicketTexts';
import type { Product } from '@/features/tickets/public/records/product';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';

/** A press puts one ticket into the cart, and opens that. */
export function ProductCard({ product, icon }: { product: Product; icon?: IconComponent }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const { actions } = useService(shoppingCartStore);
  const { name, description, priceEuroCents } = barcodeProductToViewModel(product);

  function choose() {
    // The second tap of a double one still lands here, with the cart on its way in.
    if (!navigation.isFocused()) return;
    // Dispatched before the navigation, so that the ticket is on its way into the cart when the
    // cart opens.
    dispatch(actions.addItem(product.id));
    navigator.showShoppingCart();
  }

  // The order of the spreads matters: an icon passed in replaces one from iconStubOf, and without
  // it the second spread adds nothing. A plain icon={icon} would overwrite the stub's with
  // undefined.
  return (
    <SmallTicket
      {...iconStubOf(product)}
      {...(icon && { icon })}
      body={<SmallTicketBodyNameDescription name={name} description={description} />}
      right={<SmallTicketRightPrice priceEuroCents={priceEuroCents} />}
      onPress={choose}
      testID={`product_${product.id}`}
    />
  );
}
