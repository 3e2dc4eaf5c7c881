import type { FastifyReply } from 'fastify';
import type { Html } from './html';
import { type PageLanguage, sendPage } from './sendPage';

/** The step of a path by which the operator's sites choose their language. */
export const localeStep = ':locale(^nl_nl$|^en_gb$)';

/** Answers a request whose path has that step. */
export function inLanguageOfPath(reply: FastifyReply) {
  const params = reply.request.params as { locale: string };
  const language: PageLanguage = params.locale === 'en_gb' ? 'en' : 'nl';
  return {
    locale: params.locale,
    language,
    send: (title: string, body: Html) => sendPage(reply, { title, body, language }),
  };
}
