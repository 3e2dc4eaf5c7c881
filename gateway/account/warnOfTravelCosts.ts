import { toEuros } from '../money';
import type { OfficeContext } from '../office';
import { PushServer } from '../push/PushServer';
import type { Customer, FlexProduct } from './customer';
import { costsOf, flexTripsOf } from './flexTrips';
import { sha256 } from './password';

/** Sends the customer a push message if this month's trips have cost more than the amount that is set. */
export function warnOfTravelCosts({ person }: Customer, product: FlexProduct, { clock, resolve }: OfficeContext): void {
  const limit = product.flex.notificationAmount;
  const costs = costsOf(flexTripsOf(product, clock.now(), clock.now()));
  if (limit === 0 || costs <= limit) return;

  resolve(PushServer).send(`FlexNotificatie~${sha256(person.Email.toLowerCase())}`, {
    notification: {
      title: 'Je reiskosten',
      body: `Met ${product.description} heb je deze maand voor ${toEuros(costs)} gereisd, meer dan ${toEuros(limit)}.`,
    },
    data: { type: 'FlexNotificatie' },
  });
}
