import { useState } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { Reservation } from '../public/attractions/reservation';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { explainError } from '../public/ticketing/describeError';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';

/** The row stays until the reseller has answered. Whatever that answers, the hold ends by itself at the latest. */
export function useRemoveReservation(reservation: Reservation) {
  const dispatch = useAppDispatch();
  const service = useService(MultiTicketingService);
  const { actions } = useService(shoppingCartStore);
  const [isRemoving, setIsRemoving] = useState(false);

  async function remove() {
    setIsRemoving(true);
    try {
      await service.cancelReservation(reservation);
      dispatch(actions.removeMultiTicket(reservation));
    } catch (error) {
      setIsRemoving(false);
      showAlert(i18n.shop.errors.reservationNotRemoved, explainError(error));
    }
  }

  return { isRemoving, remove };
}
