import { randomBytes, randomUUID } from 'node:crypto';
import type { TokenResponseDTO } from '@/features/account/public/client/MijnVelunoAPI';
import type { Clock, OfficeContext } from '../office';
import { Customers } from './Customers';
import type { Customer } from './customer';
import { sha256 } from './password';

const lifetimes = {
  access: { minutes: 15 },
  refresh: { days: 90 },
  site: { hours: 1 },
  passwordLink: { days: 1 },
};

type TokenKind = keyof typeof lifetimes;

interface IssuedToken {
  digest: string;
  kind: TokenKind;
  customerId: string;
  /** The same for all tokens that stem from one login. */
  sessionId: string;
  expiresAt: number;
}

/** What the back office has handed out to its customers. It keeps digests only. */
export class Tokens {
  private readonly record: { tokens: IssuedToken[] };
  private readonly clock: Clock;
  private readonly customers: Customers;

  constructor({ memory, clock, resolve }: OfficeContext) {
    this.record = memory.keep('accountTokens', { tokens: [] });
    this.clock = clock;
    this.customers = resolve(Customers);
  }

  issue(kind: TokenKind, customerId: string, sessionId: string = randomUUID()): string {
    const token = randomBytes(32).toString('base64url');
    const now = this.clock.now();
    this.withdraw(({ expiresAt }) => expiresAt <= now.toMillis());
    const expiresAt = now.plus(lifetimes[kind]).toMillis();
    this.record.tokens.push({ digest: sha256(token), kind, customerId, sessionId, expiresAt });
    return token;
  }

  startSession(customerId: string, sessionId: string = randomUUID()): TokenResponseDTO {
    return {
      AccessToken: this.issue('access', customerId, sessionId),
      RefreshToken: this.issue('refresh', customerId, sessionId),
      WebViewToken: this.issue('site', customerId, sessionId),
    };
  }

  /** A refresh token serves once. A web view that is open keeps its token until that expires. */
  refresh(refreshToken: string | undefined): TokenResponseDTO | undefined {
    const issued = this.find('refresh', refreshToken);
    if (!issued) return undefined;
    this.withdraw(({ sessionId, kind }) => sessionId === issued.sessionId && kind !== 'site');
    return this.startSession(issued.customerId, issued.sessionId);
  }

  holderOf(kind: TokenKind, token: string | undefined): Customer | undefined {
    return this.customers.byId(this.find(kind, token)?.customerId);
  }

  endSession(accessToken: string | undefined): void {
    const issued = this.find('access', accessToken);
    this.withdraw(({ sessionId }) => sessionId === issued?.sessionId);
  }

  withdrawAllOf(customer: Customer): void {
    this.withdraw(({ customerId }) => customerId === customer.id);
  }

  private find(kind: TokenKind, token = ''): IssuedToken | undefined {
    const digest = sha256(token);
    const issued = this.record.tokens.find((known) => known.digest === digest && known.kind === kind);
    return issued && issued.expiresAt > this.clock.now().toMillis() ? issued : undefined;
  }

  private withdraw(isMeant: (token: IssuedToken) => boolean): void {
    this.record.tokens = this.record.tokens.filter((token) => !isMeant(token));
  }
}

export function readBearer(header: string | string[] | undefined): string | undefined {
  return String(header).match(/^bearer (\S+)$/i)?.[1];
}
