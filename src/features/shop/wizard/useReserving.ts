import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { ReservationDraft } from '../public/attractions/reservation';
import { reserveForCart } from './reserveForCart';

/** The end of the wizard: it reserves once, closes, and leads to the cart. */
export function useReserving() {
  const reserve = useService(reserveForCart);
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const [isBusy, setIsBusy] = useState(false);
  const hasBegun = useRef(false);

  async function finish(draft: ReservationDraft) {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setIsBusy(true);
    const outcome = await reserve(draft);

    const { title, description } = i18n.shop.multiTicketing.modal.createReservationError;
    if (outcome !== 'added')
      showAlert(title, outcome === 'failed' ? description : i18n.shop.shoppingCart.ticketLimitReached);
    // The traveller may have left meanwhile, and then still has to know of places that are held.
    const isStillOpen = navigation.isFocused();
    if (isStillOpen) navigation.goBack();
    if (isStillOpen || outcome === 'added') navigator.showShoppingCart();
  }

  return { isBusy, finish };
}
