/*
 * Reads the products, venues and reservations of the multi-ticketing state. Products are found by
 * id, by name or through the CMS venue that a planner location matches. Reservations are first
 * split by whether their day has passed, and then by status or error code, so the outcome depends
 * on the clock as well as on the state.
 */
import { onlyUnique } from '@/app/lists/lists';
import type { RootState } from '@/app/store/RootState';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { type GlobalResellerVenue, isSameName, venueMatchesLocation } from './globalResellerVenue';
import { hasJustFailed, isExpired, isPendingReservation, isSuccessfulReservation } from './reservation';

const getProducts = (state: RootState) => state.multiTicketing.products;
const getVenues = (state: RootState) => state.multiTicketing.globalResellerVenues;
const getReservations = (state: RootState) => state.multiTicketing.reservations;

const getProductByVenueId = (id: number) => (state: RootState) => getProducts(state).find((one) => one.id === id);
const getProductByName = (name: string) => (state: RootState) =>
  getProducts(state).find((one) => isSameName(one.name, name));
/**
 * The id decides when the CMS gives one, with no second try by name. Without an id, the name has
 * to equal that of the product, apart from case.
 */
const getProductByVenue = ({ globalResellerVenueId: id, globalResellerVenueName: name }: GlobalResellerVenue) =>
  id ? getProductByVenueId(id) : getProductByName(name);

const current = (state: RootState) => getReservations(state).filter((reservation) => !isExpired(reservation));
const past = (state: RootState) => getReservations(state).filter(isExpired);
const getActiveReservations = (state: RootState) => current(state).filter(isSuccessfulReservation);

export const multiTicketingSelectors = {
  getProducts,
  getProductByVenueId,
  getProductByName,
  getProductByVenue,
  // The first venue that matches the location decides; the result is undefined when there is none
  // or when it has no product.
  getProductByLocation: (location: PlanJourneyLocation) => (state: RootState) => {
    const venue = getVenues(state).find((one) => venueMatchesLocation(one, location));
    return venue && getProductByVenue(venue)(state);
  },
  // Venues for which no product is loaded are left out, and a location shared by two venues is
  // listed once.
  getOv9292LocationsWithAvailableProducts: (state: RootState) =>
    getVenues(state)
      .filter((venue) => getProductByVenue(venue)(state))
      .flatMap(({ ov9292Locations }) => ov9292Locations ?? [])
      .filter(onlyUnique),

  getReservations,
  getActiveReservations,
  getPendingReservations: (state: RootState) => current(state).filter(isPendingReservation),
  getFailedReservations: (state: RootState) => current(state).filter(hasJustFailed),
  getExpiredPayedReservations: (state: RootState) =>
    past(state).filter((reservation) => isSuccessfulReservation(reservation) && !reservation.errorCode),
  // Goes by the error code alone, whatever the status. A paid reservation with an error code is
  // therefore listed here and not among the payed ones.
  getExpiredWihErrorReservations: (state: RootState) => past(state).filter(({ errorCode }) => errorCode),
  // Without a product id the answer is false, before any reservation is looked at.
  hasActiveTicketsAtVenue: (productId: number | undefined) => (state: RootState) =>
    Boolean(productId) && getActiveReservations(state).some(({ product }) => product.id === productId),
};
