import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { MultiTicketItem } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { explainError } from '../public/ticketing/describeError';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';

const removal = 'removeReservation';

/** The row stays until the reseller has answered. Whatever that answers, the hold ends by itself at the latest. */
export function useRemoveReservation(line: MultiTicketItem) {
  const dispatch = useAppDispatch();
  const service = useService(MultiTicketingService);
  const { takeOut } = useService(shoppingCartStore).actions;
  const mutationKey = [removal, line.reservation.id];

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: () => service.cancelReservation(line.reservation),
    onSuccess: () => dispatch(takeOut([line])),
    onError: (error) => showAlert(i18n.shop.errors.reservationNotRemoved, explainError(error)),
  });
  return { isRemoving: useIsMutating({ mutationKey }) > 0, remove: () => mutate() };
}

/** Also while the cart was closed and opened again. */
export function useIsRemovingReservation(): boolean {
  return useIsMutating({ mutationKey: [removal] }) > 0;
}
