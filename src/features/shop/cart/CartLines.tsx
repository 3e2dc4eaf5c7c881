/*
 * Lists the cart's lines and offers what can be done next: go back for more tickets, or enter
 * another action code. The caller supplies the items, while the store tells whether the cart is
 * full. That one answer reaches the ticket counters and also decides between the warning and the
 * button that goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { ActionCodeModal } from '../action-code/ActionCodeModal';
import { pageStyles } from '../pageStyles';
import { type CartItem, getMultiTicketItems, getVelunoItems, keyOf, TicketKind } from '../public/cart/cartItem';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';
import { CartWarning } from './CartWarning';
import { ShoppingCartItem } from './ShoppingCartItem';
import { ShoppingCartItemMultiTicket } from './ShoppingCartItemMultiTicket';

/** What the cart holds, reservations first, and the ways to add more. */
export function CartLines({ items }: { items: CartItem[] }) {
  const navigation = useNavigation();
  const cartIsFull = useTimedSelector(shoppingCartSelectors.cartIsFull);
  // Just opens and closes the dialog. An accepted code is put into the store by `addActionCode`
  // and comes back through `items`, so no `onSelect` is passed.
  const [isEnteringCode, setIsEnteringCode] = useState(false);
  const texts = i18n.shop.shoppingCart;

  // The button for another code appears once the cart holds a ticket with an action code. It stays
  // when the cart is full, and the dialog then answers with the limit text.
  return (
    <>
      <ScrollView contentContainerStyle={pageStyles.content}>
        <Text variant="heading4" accessibilityRole="header">
          {texts.header}
        </Text>
        {getMultiTicketItems(items).map((item) => (
          <ShoppingCartItemMultiTicket key={keyOf(item)} item={item} />
        ))}
        {getVelunoItems(items).map((item) => (
          <ShoppingCartItem key={keyOf(item)} item={item} cartIsFull={cartIsFull} />
        ))}
        {cartIsFull ? (
          <CartWarning text={texts.ticketLimitReached} />
        ) : (
          <TextButton
            variant="secondary"
            text={texts.buttonCloseLarge}
            onPress={() => navigation.goBack()}
            style={pageStyles.apart}
          />
        )}
        {items.some(({ kind }) => kind === TicketKind.itemWithActionCode) && (
          <TextButton
            variant="secondary"
            text={i18n.shop.actionCode.buttonMore}
            onPress={() => setIsEnteringCode(true)}
          />
        )}
      </ScrollView>
      <ActionCodeModal isVisible={isEnteringCode} onClose={() => setIsEnteringCode(false)} />
    </>
  );
}
