/*
 * Turns products, trips and notification settings into the records that the account's routes
 * answer with. Amounts come in as cents and leave as text. The dates of a product are not stored
 * but follow from the present month, so they move along as time passes.
 */
import type { DateTime } from 'luxon';
import type { CardProductDTO, PaymentPeriodDTO } from '@/features/account/public/records/cardProduct';
import type { NotificationDTO } from '@/features/account/public/records/notification';
import type { ProductTripDTO } from '@/features/account/public/records/trip';
import { toAmount } from '../money';
import type { Customer, FlexProduct, Product } from './customer';
import { type FlexTrip, monthsKept } from './flexTrips';

/** Every product began with the oldest month that is known, so that none ever runs out. */
export function startOfProducts(now: DateTime): DateTime {
  // At any moment in June this gives the first of March.
  return now.startOf('month').minus({ months: monthsKept });
}

/**
 * The end is a year less a day after the start: from the first of March to the last of February.
 * PaymentPeriods depends on the type: twelve instalments for J, an empty list for P and none at
 * all for W.
 */
export function describeProduct(product: Product, { person }: Customer, now: DateTime): CardProductDTO {
  const start = startOfProducts(now);
  return {
    EngravedCardId: product.engravedId,
    CardHolder: person,
    CardProductId: product.id,
    ProductId: product.code,
    ProductDescription: product.description,
    ProductStatus: 'Actual',
    ProductType: product.type,
    StartDate: start.toISODate()!,
    Enddate: start.plus({ years: 1, days: -1 }).toISODate()!,
    Price: toAmount(product.price),
    PaymentPeriods: { J: instalmentsOf(product, start), P: [], W: undefined }[product.type],
    InvoiceDate: now.startOf('month').toISODate()!,
    FlexActive: product.flex ? '1' : '0',
    TrainActive: product.flex?.includesTrain ? '1' : '0',
  };
}

/**
 * Spreads the price over twelve months. The present month is at index 3, so four instalments count
 * as invoiced: a price of 21600 gives instalments of 1800 cents, with 7200 invoiced so far.
 */
function instalmentsOf({ price }: Product, start: DateTime): PaymentPeriodDTO[] {
  return Array.from({ length: 12 }, (_, index) => ({
    PaymentMonth: String(start.plus({ months: index }).month),
    Period: String(index + 1),
    TotalPeriods: '12',
    Amount: toAmount(price / 12),
    Invoiced: toAmount(index <= monthsKept ? price / 12 : 0),
  }));
}

/**
 * Without a check-out the station is left undefined, but the time becomes an empty string.
 */
export function describeTrip({ checkIn, checkOut, operator, fare, discount }: FlexTrip): ProductTripDTO {
  return {
    TripDate: checkIn.time.toISODate()!,
    CheckInStation: checkIn.stop,
    CheckInTime: checkIn.time.toFormat('H:mm:ss'),
    CheckOutStation: checkOut?.stop,
    CheckOutTime: checkOut?.time.toFormat('H:mm:ss') ?? '',
    TripAmount: toAmount(fare - discount),
    TripAmountExDiscount: toAmount(fare),
    TripDiscount: toAmount(discount),
    ServiceProvider: operator,
  };
}

/**
 * The limit goes out in whole euros and fractions, without padding: 7500 cents becomes 75 and 7550
 * becomes 75.5.
 */
export function describeNotification({ id, engravedId, description, flex }: FlexProduct): NotificationDTO {
  return {
    EngravedCardId: engravedId,
    CardProductId: id,
    ProductDescription: description,
    NotificationAmount: String(flex.notificationAmount / 100),
  };
}
