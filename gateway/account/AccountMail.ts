import type { FastifyRequest } from 'fastify';
import type { OfficeContext } from '../office';
import type { Customer } from './customer';
import { Tokens } from './Tokens';

/** The gateway sends no e-mail: it prints on its console what a customer would get. */
export class AccountMail {
  private readonly links = new Map<string, string>();

  constructor(private readonly context: OfficeContext) {}

  /** For a new account and for a forgotten password alike. */
  sendPasswordLink({ id, person }: Customer, { protocol, host }: FastifyRequest): void {
    const code = this.context.resolve(Tokens).issue('passwordLink', id);
    const link = `${protocol}://${host}/web/mijn-veluno/nl_nl/account/password/?code=${code}`;
    this.links.set(person.Email, link);
    this.context.say(`mail       to ${person.Email}: choose your password at ${link}`);
  }

  lastLinkTo(email: string): string | undefined {
    return this.links.get(email);
  }
}
