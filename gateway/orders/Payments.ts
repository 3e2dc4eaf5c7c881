import { randomUUID } from 'node:crypto';
import type { OfficeContext } from '../office';

type PaymentStatus = 'open' | 'successful' | 'failed';

export interface PaymentLine {
  description: { nl: string; en: string };
  cents: number;
}

interface Ordered {
  /** The app's own id of the order. */
  orderId?: string;
  actionCodes?: string[];
}

export interface Payment extends Ordered {
  id: string;
  lines: PaymentLine[];
  returnTo: Record<'successful' | 'failed', string>;
  payBefore: string;
  outcome?: 'successful' | 'failed';
  settledAt?: string;
}

const minutesToPay = 30;

/** The payment provider: one payment for each order. Tickets and reservations follow the payment that they name. */
export class Payments {
  private readonly payments: Payment[];

  constructor(private readonly context: OfficeContext) {
    this.payments = context.memory.keep('payments', { all: [] as Payment[] }).all;
  }

  get all(): readonly Payment[] {
    return this.payments;
  }

  open(lines: PaymentLine[], returnTo: Payment['returnTo'], ordered: Ordered = {}): Payment {
    const payBefore = this.context.clock.now().plus({ minutes: minutesToPay }).toISO()!;
    const payment: Payment = { ...ordered, id: randomUUID(), lines, returnTo, payBefore };
    this.payments.push(payment);
    if (totalOf(payment) === 0) this.settle(payment, 'successful');
    return payment;
  }

  find(id: string): Payment | undefined {
    return this.payments.find((payment) => payment.id === id);
  }

  statusOf({ outcome, payBefore }: Payment): PaymentStatus {
    return outcome ?? (this.context.clock.now().toMillis() < Date.parse(payBefore) ? 'open' : 'failed');
  }

  /** The first outcome stands. */
  settle(payment: Payment, outcome: 'successful' | 'failed'): void {
    if (this.statusOf(payment) !== 'open') return;
    payment.outcome = outcome;
    payment.settledAt = this.context.clock.now().toISO()!;
  }
}

export function totalOf({ lines }: Payment): number {
  return lines.reduce((sum, { cents }) => sum + cents, 0);
}
