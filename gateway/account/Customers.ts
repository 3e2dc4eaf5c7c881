import { randomUUID } from 'node:crypto';
import { readGatewaySetting } from '../../scripts/settings';
import type { Clock, OfficeContext } from '../office';
import type { Customer } from './customer';
import { hashPassword, isPassword, type PasswordHash } from './password';
import { createSampleCustomer } from './sampleCustomer';

type LoginResult =
  | { status: 'Valid'; customer: Customer }
  | { status: 'Invalid'; attemptsLeft: number }
  | { status: 'Locked' | 'First' | 'Unknown' };

const attempts = 3;
const lockTime = { minutes: 15 };

/** Everyone who has an account. */
export class Customers {
  private readonly record: { customers: Customer[] };
  private readonly clock: Clock;

  constructor({ memory, clock }: OfficeContext) {
    this.record = memory.keep('customers', { customers: [createSampleCustomer()] });
    this.clock = clock;
  }

  byId(id: string | undefined): Customer | undefined {
    return this.record.customers.find((customer) => customer.id === id);
  }

  byEmail(email: string): Customer | undefined {
    return this.record.customers.find(({ person }) => person.Email.toLowerCase() === email.trim().toLowerCase());
  }

  add(person: Customer['person']): Customer {
    const customer = { id: randomUUID(), person, failedLogins: 0, cards: [], products: [], optIns: [] };
    this.record.customers.push(customer);
    return customer;
  }

  remove(customer: Customer): void {
    this.record.customers = this.record.customers.filter((other) => other !== customer);
  }

  /** Activates a new account, and opens a locked one. */
  setPassword(customer: Customer, password: string): void {
    Object.assign(customer, { password: hashPassword(password), failedLogins: 0, lockedUntil: undefined });
  }

  checkLogin(email: string, password: string): LoginResult {
    const customer = this.byEmail(email);
    if (!customer) return { status: 'Unknown' };
    if (this.clock.now().toMillis() < (customer.lockedUntil ?? 0)) return { status: 'Locked' };
    const known = passwordOf(customer);
    if (!known) return { status: 'First' };
    if (!isPassword(password, known)) return { status: 'Invalid', attemptsLeft: this.countFailure(customer) };

    customer.failedLogins = 0;
    return { status: 'Valid', customer };
  }

  private countFailure(customer: Customer): number {
    const attemptsLeft = attempts - ++customer.failedLogins;
    if (attemptsLeft === 0) {
      customer.failedLogins = 0;
      customer.lockedUntil = this.clock.now().plus(lockTime).toMillis();
    }
    return attemptsLeft;
  }
}

function passwordOf({ id, password }: Customer): PasswordHash | undefined {
  if (password || id !== 'sample') return password;
  return hashPassword(readGatewaySetting('SAMPLE_ACCOUNT_PASSWORD'));
}
