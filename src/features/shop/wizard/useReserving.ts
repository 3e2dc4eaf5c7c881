/*
 * Sends one reservation draft to the service and decides what the traveller sees next. A 'failed'
 * outcome opens the way for another call; after the others, finish ignores further calls. If the
 * wizard still has the focus when the answer comes, it closes and the cart opens. If not, an
 * 'added' outcome is told in a dialog that offers the way to the cart.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { offerAction } from '@/design-system/modals/offerAction';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { ReservationDraft } from '../public/attractions/reservation';
import { reserveForCart } from './reserveForCart';

/** The end of the wizard: it reserves once, closes, and leads to the cart. After a failure it stays, for another try. */
export function useReserving() {
  const reserve = useService(reserveForCart);
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const [isBusy, setIsBusy] = useState(false);
  // A ref changes at once, while isBusy reaches finish only with the next render. A second tap
  // before that render would get past a check on the state.
  const hasBegun = useRef(false);

  async function finish(draft: ReservationDraft) {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setIsBusy(true);
    const outcome = await reserve(draft);

    const { title, description } = i18n.shop.multiTicketing.modal.createReservationError;
    if (outcome === 'failed') {
      hasBegun.current = false;
      setIsBusy(false);
      return showAlert(title, description);
    }
    if (outcome === 'cartIsFull') showAlert(title, i18n.shop.shoppingCart.ticketLimitReached);
    // Read after the await, since the traveller may have moved on while the answer was under way;
    // going back from another screen would close the wrong one.
    if (navigation.isFocused()) {
      navigation.goBack();
      navigator.showShoppingCart();
    } else if (outcome === 'added') tellOfHeldPlaces(draft.product.name);
  }

  /** Whoever has left meanwhile stays where they are. */
  function tellOfHeldPlaces(venue: string) {
    const { title, message } = i18n.shop.multiTicketing.modal.reserved;
    offerAction(formatString(title, { venue }), message, {
      text: i18n.shop.shoppingCart.title,
      onPress: () => navigator.showShoppingCart(),
    });
  }

  return { isBusy, finish };
}
