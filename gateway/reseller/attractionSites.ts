/*
 * Serves two public faces of an attraction: a page with its terms, in the language pageLanguage
 * picks from the request, and its logo as a PNG. Both look the attraction up by the id in the
 * path, and an unknown id is refused with a message in JSON.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Office } from '../office';
import { answerRefusals } from '../Refusal';
import { record } from '../schema';
import { html } from '../web/html';
import { pageLanguage, sendPage } from '../web/sendPage';
import { findAttraction } from './attractions';

const terms = {
  nl: {
    heading: 'Verkoopvoorwaarden',
    text: 'Een ticket geldt één keer, op de gekozen dag, en kan niet worden geruild.',
  },
  en: { heading: 'Terms of sale', text: 'A ticket holds once, on the chosen day, and cannot be exchanged.' },
};

const schema = { params: record({ id: { type: 'integer' } }) };

/** Each attraction's own site, with its terms and its logo. */
export const attractionSites: Office = (routes) => {
  answerRefusals(routes, ({ message }) => ({ message }));

  routes.get<{ Params: { id: number } }>('/attractions/:id', { schema }, (request, reply) => {
    const { heading, text } = terms[pageLanguage(request)];
    // The links that writeUser makes end in #terms, so this id has to stay the same.
    const body = html`<h2 id="terms">${heading}</h2><p>${text}</p>`;
    return sendPage(reply, { title: findAttraction(request.params.id).name, body });
  });

  routes.get<{ Params: { id: number } }>('/attractions/:id/logo.png', { schema }, async ({ params }, reply) => {
    // The lookup comes first, so an unknown id is refused before a file is read.
    const logo = await readFile(join(__dirname, 'logos', `${findAttraction(params.id).id}.png`));
    return reply.type('image/png').send(logo);
  });
};
