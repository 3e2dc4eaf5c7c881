/*
 * Turns a draft into a reservation at the reseller and then into an entry in the cart. The outer
 * call resolves the services once, and the function it returns can be used for any number of
 * drafts, telling the outcome by its return value.
 */
import { DateTime } from 'luxon';
import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import {
  type Reservation,
  type ReservationDraft,
  ReservationPaySlackMinutes,
  ReservationStatus,
} from '../public/attractions/reservation';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';

/** Has the reseller hold the places, and puts them into the cart. No place stays held that the cart doesn't show. */
export function reserveForCart(injector: Injector) {
  const service = injector.resolve(MultiTicketingService);
  const { dispatch, getState } = injector.resolve(initializeStore);
  const { actions, selectors } = injector.resolve(shoppingCartStore);

  async function reserve(draft: ReservationDraft): Promise<Reservation> {
    const { reservationId: id, reservationValidUntil: validUntil } = await service.createReservation(draft);
    // Paying has to end before the hold does: with a slack of 5 minutes, a hold until 12:00 would
    // give 11:55.
    const payBefore = DateTime.fromISO(validUntil).minus({ minutes: ReservationPaySlackMinutes }).toISO();
    if (!payBefore) throw new Error('reservationValidUntil is not a date');
    return { ...draft, id, validUntil, payBefore, status: ReservationStatus.reserved };
  }

  return async (draft: ReservationDraft): Promise<'added' | 'cartIsFull' | 'failed'> => {
    // Asked before the reseller is, so a full cart costs no reservation.
    if (selectors.cartIsFull(getState())) return 'cartIsFull';
    try {
      const reservation = await reserve(draft);
      // The cart may have filled up while the reseller was answering, so the places just held are
      // given back.
      if (selectors.cartIsFull(getState())) {
        await service.cancelReservation(reservation);
        return 'cartIsFull';
      }
      dispatch(actions.addFromMultiTicket(reservation));
      return 'added';
    } catch (error) {
      Log.error(error, 'Could not reserve tickets of {ProductId}', draft.product.id);
      return 'failed';
    }
  };
}
