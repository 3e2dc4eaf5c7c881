/*
 * Turns the gateway's answer into a balance in whole cents and a luxon time. A failure on the way
 * comes out as a `CardBalanceError`, which keeps the original as its cause.
 */
import { DateTime } from 'luxon';
import { euroAmountToCents } from '@/app/formatting/money';
import { RequestError } from '@/app/gateway/RequestError';
import { Service } from '@/app/registry/Injector';
import { TranslinkApi } from './TranslinkApi';

export interface CardBalance {
  /** NaN when the back office has no balance for the card. */
  cardBalanceCents: number;
  lastActivityTime: DateTime;
}

class CardBalanceError extends Error {
  override name = 'CardBalanceError';
  readonly type: 'BusinessCard' | 'NotFound' | 'Invalid';

  constructor(cause: unknown) {
    super('The balance of the card could not be read', { cause });
    // Errors without an HTTP status, such as one thrown while converting, end up as 'Invalid',
    // like the statuses other than 404 and 408.
    const status = cause instanceof RequestError ? cause.status : undefined;
    if (status === 408) this.type = 'BusinessCard';
    else this.type = status === 404 ? 'NotFound' : 'Invalid';
  }
}

@Service(TranslinkApi)
export class TranslinkService {
  constructor(private readonly api: TranslinkApi) {}

  async getSaldo(cardNumber: string): Promise<CardBalance> {
    try {
      // `cardBalance` can be null in practice, hence the `typeof` check below, which makes NaN of
      // both null and undefined.
      const { cardBalance, lastActivityTime } = await this.api.getSaldo(cardNumber);
      return {
        cardBalanceCents: typeof cardBalance === 'number' ? euroAmountToCents(cardBalance) : Number.NaN,
        lastActivityTime: DateTime.fromISO(lastActivityTime ?? ''),
      };
    } catch (error) {
      throw new CardBalanceError(error);
    }
  }
}
