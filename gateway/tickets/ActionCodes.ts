import type { OfficeContext } from '../office';
import { Payments } from '../orders/Payments';
import { Refusal } from '../Refusal';

interface Offer {
  productId: string;
  discountCents: number;
  isSingleUse?: boolean;
}

const offers = new Map<string, Offer>([
  ['GRATIS', { productId: '2000', discountCents: 330 }],
  ['KORTING', { productId: '2001', discountCents: 250 }],
  ['EENMALIG', { productId: '2001', discountCents: 1000, isSingleUse: true }],
]);

const alreadyUsed = new Refusal(1089, 'Actioncode has been used');
const reserved = new Refusal(1093, 'Actioncode is reserved');

/** A code for each way in which the back office can say no. */
const refusals = new Map([
  ['VERLOPEN', new Refusal(1087, 'Actioncode is outside its period')],
  ['GEBRUIKT', alreadyUsed],
  ['MISLUKT', new Refusal(1091, 'Actioncode could not be reserved')],
  ['BEZET', reserved],
  ['GEENBEDRAG', new Refusal(1094, 'Discount amount could not be determined')],
  ['GEENPRODUCT', new Refusal(8001, 'ProductId is mandatory')],
  ['ONBEKEND', new Refusal(8002, 'ProductId is unknown')],
  ['GEENTARIEF', new Refusal(8006, 'No tariff for this product and date')],
  ['STORING', new Refusal(9999, 'Unexpected failure', 500)],
]);

const holdMinutes = 10;

/** A single-use code is held by whoever enters it, then by the payment of its order, and spent once that succeeds. */
export class ActionCodes {
  private readonly reservedUntil: Record<string, number>;
  private readonly payments: Payments;

  constructor(private readonly context: OfficeContext) {
    this.reservedUntil = context.memory.keep('actionCodes', { reservedUntil: {} }).reservedUntil;
    this.payments = context.resolve(Payments);
  }

  /** What the code is good for in an order, whoever has reserved it. */
  offerOf(typed: string): Offer {
    const code = normalize(typed);
    const offer = offers.get(code);
    if (!offer) throw refusals.get(code) ?? new Refusal(1088, 'Actioncode is not valid');
    const payments = offer.isSingleUse ? this.paymentStatusesOf(code) : [];
    if (payments.includes('successful')) throw alreadyUsed;
    if (payments.includes('open')) throw reserved;
    return offer;
  }

  validate(typed: string): Offer {
    const offer = this.offerOf(typed);
    if ((this.reservedUntil[normalize(typed)] ?? 0) > this.context.clock.now().toMillis()) throw reserved;
    return offer;
  }

  reserve(typed: string): Offer {
    const offer = this.validate(typed);
    const until = this.context.clock.now().plus({ minutes: holdMinutes });
    if (offer.isSingleUse) this.reservedUntil[normalize(typed)] = until.toMillis();
    return offer;
  }

  release(typed: string): void {
    delete this.reservedUntil[normalize(typed)];
  }

  private paymentStatusesOf(code: string) {
    return this.payments.all
      .filter(({ actionCodes = [] }) => actionCodes.some((used) => normalize(used) === code))
      .map((payment) => this.payments.statusOf(payment));
  }
}

function normalize(typed: string): string {
  return typed.trim().toUpperCase();
}
