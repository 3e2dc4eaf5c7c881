import type { FastifyReply } from 'fastify';
import type { OfficeContext } from '../../office';
import { inLanguageOfPath, localeStep } from '../../web/localisedPages';
import type { Customer } from '../customer';
import { readBearer, Tokens } from '../Tokens';
import { siteTexts } from './siteTexts';

/** What every path of the account's pages begins with. */
export const accountPath = `/mijn-veluno/${localeStep}/account`;

/** Who asks for a page of the account site: known from the app's header, or from the cookie that follows from it. */
export function visitorOf(reply: FastifyReply, { resolve }: OfficeContext): Customer | undefined {
  const { authorization, cookie } = reply.request.headers;
  const fromApp = readBearer(authorization);
  const visitor = resolve(Tokens).holderOf('site', fromApp ?? cookie?.match(/\bmijnveluno=([\w-]+)/)?.[1]);
  if (visitor && fromApp) rememberVisitor(reply, fromApp);
  return visitor;
}

export function rememberVisitor(reply: FastifyReply, siteToken: string): void {
  reply.header('Set-Cookie', `mijnveluno=${siteToken}; Path=/web/mijn-veluno; HttpOnly; SameSite=Lax`);
}

/** A request for one of the account's pages, in the language of its address. */
export function visitOf(reply: FastifyReply) {
  const { locale, language, send } = inLanguageOfPath(reply);
  return {
    texts: siteTexts[language],
    addressOf: (page: string) => `/web/mijn-veluno/${locale}/account/${page}`,
    send,
  };
}

export type Visit = ReturnType<typeof visitOf>;
