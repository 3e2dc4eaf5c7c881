/*
 * Answers links to sites that the gateway doesn't imitate, with one sentence on what would be
 * there. Language, title and kind of answer all follow from the path: one that ends in .pdf gets a
 * document, another a page.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Office } from '../office';
import { writePdf } from '../pdf/writePdf';
import { html } from './html';
import { pageLanguage, sendPage } from './sendPage';

type PageRequest = FastifyRequest<{ Params: { '*': string } }>;

const texts = {
  nl: (site: string) => `In het echt staat hier informatie van ${site}. Sluit dit om terug te gaan naar de app.`,
  en: (site: string) => `In real life this has information from ${site}. Close it to go back to the app.`,
};

/** Whatever page or document of the operator's site, or of another firm's, a text links to. */
export const standInPages: Office = (routes) => {
  routes.get('/site/*', (request: PageRequest, reply) => sendStandIn(reply, 'Veluno', request.params['*']));
  routes.get('/elsewhere/*', (request: PageRequest, reply) => {
    // "example.org/en/tips" gives the host example.org and the path en/tips.
    const [host, ...path] = request.params['*'].split('/');
    return sendStandIn(reply, host!, path.join('/'));
  });
};

async function sendStandIn(reply: FastifyReply, site: string, path: string) {
  // A language in the path goes before that of the browser.
  const language = languageOf(path) ?? pageLanguage(reply.request);
  // An empty title, as for the path "en", falls back to the site's name.
  const title = titleOf(path) || site;
  const text = texts[language](site);
  if (path.endsWith('.pdf')) return reply.type('application/pdf').send(await writePdf(title, [text]));
  return sendPage(reply, { title, language, body: html`<p>${text}</p>` });
}

function languageOf(path: string) {
  return (['nl', 'en'] as const).find((language) => path.split('/')[0] === language);
}

/** "en/travel-with-bank-card" is called "Travel with bank card". */
function titleOf(path: string): string {
  // Parts of one or two characters are passed over, so neither a language nor a trailing slash
  // becomes the title.
  const name = path.split('/').findLast((part) => part.length > 2) ?? '';
  const words = name.replace(/\.pdf$/, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
