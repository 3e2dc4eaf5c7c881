/*
 * Serves a list of the articles and a page for each, both in Dutch whatever the browser asks for.
 * The links start with /web while the routes are registered without it, so the two must change
 * together.
 */
import type { Office } from '../office';
import { html } from '../web/html';
import { sendPage } from '../web/sendPage';
import { articles } from './articles';

/** Wait's site, with articles to read on the way. */
export const waitingSite: Office = (routes) => {
  routes.get('/waiting', (_, reply) => {
    const links = Object.entries(articles).map(
      ([name, { magazine, title }]) => html`<p>${magazine}<br><a href="/web/waiting/${name}"><b>${title}</b></a></p>`,
    );
    return sendPage(reply, { title: 'Even wachten, even lezen', language: 'nl', body: html`${links}` });
  });

  // A fixed route for each name, so an unknown name matches none of these.
  for (const [name, { title, paragraphs }] of Object.entries(articles)) {
    routes.get(`/waiting/${name}`, (_, reply) => {
      const text = paragraphs.map((paragraph) => html`<p>${paragraph}</p>`);
      const body = html`${text}<a class="button secondary" href="/web/waiting">Meer artikelen</a>`;
      return sendPage(reply, { title, language: 'nl', body });
    });
  }
};
