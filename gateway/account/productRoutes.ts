/*
 * Answers for a customer's products, the trips made on a flex product and the limit above which
 * travel costs give a warning. Products are looked up among the customer's own, so an unknown id,
 * another customer's product and a product without flex get the same refusal. Trips are worked out
 * at each request.
 */
import { ResultCode } from '@/features/account/public/client/resultCodes';
import type { Office } from '../office';
import { numberBetween, record, shortText } from '../schema';
import { refusal, success } from './answers';
import { type Customer, flexProductsOf } from './customer';
import { flexTripsOf, monthsKept } from './flexTrips';
import { describeNotification, describeProduct, describeTrip } from './productRecords';
import { warnOfTravelCosts } from './warnOfTravelCosts';

const noSuchProduct = refusal(ResultCode.noCardProductIdOrContractGiven, 'No such card product');

/**
 * The amount is in euros here, whereas the product keeps it in cents.
 */
const notificationSchema = {
  querystring: record({ EngravedCardID: shortText }),
  body: record({ EngravedCardId: shortText, CardProductId: shortText, NotificationAmount: numberBetween(0, 100_000) }),
};

export const productRoutes: Office = (routes, context) => {
  const { clock } = context;

  routes.get('/mijn-veluno/products', async ({ customer }) => {
    if (customer.products.length === 0) return refusal(ResultCode.noProductsFound, 'No products found');
    const CardProducts = customer.products.map((product) => describeProduct(product, customer, clock.now()));
    return { ...success, CardProducts };
  });

  routes.get<{ Querystring: { CardProductId: string } }>(
    '/mijn-veluno/product-trips',
    { schema: { querystring: record({ CardProductId: shortText }) } },
    async ({ customer, query }) => {
      const product = findFlexProduct(customer, query.CardProductId);
      if (!product) return noSuchProduct;
      const now = clock.now();
      // Luxon moves to the last day of a shorter month, so from 31 May one month back is 30 April
      // and no month is skipped or taken twice.
      const months = Array.from({ length: monthsKept + 1 }, (_, ago) => now.minus({ months: ago }));
      // Months run from the present one backwards, but the trips within a month come earliest
      // first, so each month is reversed. That is done in place, on an array made for this call.
      const latestFirst = months.flatMap((month) => flexTripsOf(product, month, now).reverse());
      return { ...success, Trips: latestFirst.map(describeTrip) };
    },
  );

  routes.get('/mijn-veluno/my-notifications', async ({ customer }) => ({
    ...success,
    Notifications: flexProductsOf(customer).map(describeNotification),
  }));

  routes.put<{ Body: { CardProductId: string; NotificationAmount: number } }>(
    '/mijn-veluno/my-notifications',
    { schema: notificationSchema },
    async ({ customer, body }) => {
      const product = findFlexProduct(customer, body.CardProductId);
      if (!product) return noSuchProduct;
      // Rounding removes the error of the multiplication: 19.99 times 100 falls just short of
      // 1999.
      product.flex.notificationAmount = Math.round(body.NotificationAmount * 100);
      // Must follow the assignment, because the limit is read from the product. If this month's
      // costs are already above the new limit, the message goes out at once.
      warnOfTravelCosts(customer, product, context);
      return success;
    },
  );
};

function findFlexProduct(customer: Customer, id: string) {
  return flexProductsOf(customer).find((product) => product.id === id);
}
