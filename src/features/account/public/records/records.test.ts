/*
 * Feeds the record mappers sparse or odd back-office data and checks what comes out. Numbers and
 * dates that can't be read come through as NaN or an invalid date rather than as an exception, so
 * the expectations look for those values. The notification test goes both ways, from DTO to domain
 * and back.
 */
import { type CardProductDTO, mapCardProductToDomain } from './cardProduct';
import { mapDomainToNotificationDTO, mapNotificationDTOtoDomain } from './notification';
import { mapOVChipCardDTOtoDomain } from './ovChipCard';
import { mapTripToDomain } from './trip';

test('a product with simple fields missing or mistyped is still read, one without its holder is not', () => {
  const map = (product: object) => mapCardProductToDomain(product as CardProductDTO);
  const product = map({
    CardHolder: { HouseNumber: 12 },
    ProductStatus: 'actual',
    FlexActive: 1.9,
    PaymentPeriods: [],
  });

  // The missing price gives NaN, and 1.9 is cut to 1, not rounded to 2. An empty list of payment
  // periods counts as direct debit, whereas line-up without any list, as in the last product
  // below, does not.
  expect(product).toMatchObject({ price: Number.NaN, flexActive: 1, active: false, isDirectDebit: true });
  expect(product.cardHolder.houseNumber).toBeUndefined();
  expect(product.startDate.isValid).toBe(false);
  expect(map({ CardHolder: {} }).isDirectDebit).toBe(false);
  expect(() => map({})).toThrow();
});

test('a trip’s hour may have one digit, and its check-out may be missing', () => {
  const trip = mapTripToDomain({
    TripDate: '2026-03-05',
    CheckInTime: '8:15:00',
    CheckOutTime: '',
    TripAmount: '4.00',
  });
  // The text names no time zone, so Luxon takes its default one: the offset holds only where that
  // zone is an hour ahead of UTC in March.
  expect(trip.checkInTime.toISO()).toBe('2026-03-05T08:15:00.000+01:00');
  expect(trip).toMatchObject({ checkOutTime: undefined, amount: 4, discount: undefined });
});

test('an empty balance is unknown, not nothing', () => {
  const balanceOf = (TravelBudget: string) =>
    mapOVChipCardDTOtoDomain({ CardHolder: 'Noor', EngravedCardId: '1', TravelBudget }).travelBudget;
  // "0" must stay 0: the mapper tests for the empty string, not for a falsy value.
  expect(['', '0', '-3.10'].map(balanceOf)).toEqual([undefined, 0, -3.1]);
});

test('a notification without an amount is off, and one that is off is sent as "0"', () => {
  const notification = mapNotificationDTOtoDomain({ EngravedCardId: '1', CardProductId: '2', ProductDescription: '' });
  expect(notification).toMatchObject({ notificationAmount: '0', isEnabled: false });
  // The switch outranks the amount: 100 with isEnabled false is sent as "0".
  expect(mapDomainToNotificationDTO({ ...notification, notificationAmount: 100 }).NotificationAmount).toBe('0');
});
