/*
 * Builds the one page layout that the gateway's sites share and sends it as HTML. A caller hands
 * over a title, a body that is already markup, and perhaps a language; without one, the request's
 * own header decides. That language sets both the lang attribute and the notice at the foot.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { Html, html } from './html';

export type PageLanguage = 'nl' | 'en';

interface Page {
  title: string;
  /**
   * Has to come from html, since a bare string is no Html and would be escaped.
   */
  body: Html;
  /** That of the browser by default. */
  language?: PageLanguage;
}

const notice = {
  nl: 'Dit is een oefenpagina van de ontwikkelomgeving. Niets hier is echt.',
  en: 'This page is a stand-in of the development gateway. Nothing here is real.',
};

/**
 * Wrapped as Html so that it goes in unescaped: a quote or a child selector would otherwise turn
 * into character references, which a style element doesn't decode.
 */
const style = new Html(`
  body { margin: 0; background: #f1f6fb; color: #172b4d; font: 16px/1.5 system-ui, sans-serif; }
  main, footer { box-sizing: border-box; max-width: 480px; margin: 0 auto; padding: 16px 24px; }
  footer { color: #55627a; font-size: 13px; text-align: center; }
  h1 { font-size: 24px; line-height: 1.25; }
  a { color: #0863b5; }
  table { width: 100%; margin: 16px 0; border-collapse: collapse; }
  td, th { padding: 8px 0; border-bottom: 1px solid #d5dee8; text-align: left; }
  td + td:last-child, th + td:last-child { text-align: right; }
  label { display: block; margin: 12px 0; font-weight: 600; }
  input, select, button, .button { box-sizing: border-box; width: 100%; padding: 12px; border-radius: 12px; font: inherit; }
  input, select { border: 1px solid #8794a8; background: white; }
  button, .button { display: block; margin: 12px 0; border: 2px solid #0863b5; background: #0863b5; color: white;
    font-weight: 700; text-align: center; text-decoration: none; cursor: pointer; }
  .secondary { background: white; color: #0863b5; }
`);

/**
 * Looks at the start of the header alone: "en-GB,nl" gives en, "nl,en;q=0.8" gives nl, and so does
 * a missing header.
 */
export function pageLanguage(request: FastifyRequest): PageLanguage {
  return request.headers['accept-language']?.startsWith('en') ? 'en' : 'nl';
}

/** Answers with a plain page that says that it stands in for a real site. */
export function sendPage(reply: FastifyReply, { title, body, language = pageLanguage(reply.request) }: Page) {
  const page = html`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${style}</style>
  </head>
  <body>
    <main><h1>${title}</h1>${body}</main>
    <footer>${notice[language]}</footer>
  </body>
</html>`;
  return reply.type('text/html; charset=utf-8').header('Cache-Control', 'no-store').send(page.text);
}
