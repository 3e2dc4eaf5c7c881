import type { FastifyReply } from 'fastify';
import { visitorOf } from '../account/site/siteVisit';
import { contentFolder } from '../cms/cmsOffice';
import { readEntries } from '../cms/contentFiles';
import { valueIn } from '../cms/entry';
import { toEuros } from '../money';
import type { Office } from '../office';
import { type Html, html } from '../web/html';
import { inLanguageOfPath, localeStep } from '../web/localisedPages';
import { sendPage } from '../web/sendPage';

const texts = {
  nl: {
    perMonth: 'per maand',
    loggedIn: 'Ingelogd als',
    order: 'Bestellen',
    ordered: 'Bedankt voor je bestelling',
    starts: 'Je abonnement gaat morgen in.',
    backToApp: 'Terug naar de app',
    close: 'Je kunt deze pagina sluiten.',
    conditions: 'Voorwaarden',
    newCard: 'Een nieuwe kaart aanvragen',
    unknown: 'Dit abonnement bestaat niet',
  },
  en: {
    perMonth: 'per month',
    loggedIn: 'Logged in as',
    order: 'Order',
    ordered: 'Thank you for your order',
    starts: 'Your subscription starts tomorrow.',
    backToApp: 'Back to the app',
    close: 'You can close this page.',
    conditions: 'Conditions',
    newCard: 'Apply for a new card',
    unknown: 'This subscription does not exist',
  },
};

/**
 * The two web shops that sell the CMS's subscriptions. The app shows that of the OV-chipkaart in a web view, and leaves
 * it at the address endings of `stringResource.yaml`: this shop has a link for each of those.
 */
export const webShops: Office = (routes, context) => {
  async function sendOffer(reply: FastifyReply, more?: Html) {
    const { words, name, language, send } = visitOf(reply);
    const { cmsContent = contentFolder, clock } = context;
    const entries = await readEntries(
      cmsContent,
      'flexSubscription',
      clock,
      `${reply.request.protocol}://${reply.request.host}`,
    );
    const entry = entries?.find(({ id }) => id === `flexSubscription.${name}`);
    if (!entry) return sendPage(reply.status(404), { title: words.unknown, body: html``, language });

    const field = (key: string) => String(valueIn(language, entry.fields[key]!));
    const price = toEuros(Number(field('monthlyCostInCents')), language);
    return send(
      field('name'),
      html`<p>${field('description')}</p>
        <p><strong>${price}</strong> ${words.perMonth}</p>
        <form method="post"><button>${words.order}</button></form>
        ${more}`,
    );
  }

  routes.get(`/ovpay/${localeStep}/flex/:name`, (_, reply) => sendOffer(reply));
  routes.post(`/ovpay/${localeStep}/flex/:name`, (_, reply) => {
    const { words, send } = visitOf(reply);
    return send(words.ordered, html`<p>${words.starts} ${words.close}</p>`);
  });

  routes.get(`/mijn-veluno/${localeStep}/flex/:name`, (_, reply) => {
    const { words, language } = visitOf(reply);
    const visitor = visitorOf(reply, context);
    return sendOffer(
      reply,
      html`${visitor && html`<p>${words.loggedIn} ${visitor.person.Email}</p>`}
        <p><a href="/web/site/${language}/flex-conditions">${words.conditions}</a></p>
        <p><a href="/web/site/${language}/new-card">${words.newCard}</a></p>`,
    );
  });
  routes.post(`/mijn-veluno/${localeStep}/flex/:name`, (_, reply) => {
    const { words, language, send } = visitOf(reply);
    return send(
      words.ordered,
      html`<p>${words.starts}</p><a class="button" href="/web/site/${language}/back-to-app">${words.backToApp}</a>`,
    );
  });
};

function visitOf(reply: FastifyReply) {
  const { name } = reply.request.params as { name: string };
  const { language, send } = inLanguageOfPath(reply);
  return { name, language, words: texts[language], send };
}
