import type { Office } from '../office';
import { answerRefusals } from '../Refusal';
import { listOf, record, shortText } from '../schema';
import { html } from '../web/html';
import { pageLanguage, sendPage } from '../web/sendPage';
import { type OrderRequest, placeOrder } from './placeOrder';

const address = { type: 'string', pattern: '^https?://' };
const ticketLine = record(
  { productId: shortText, quantity: { type: 'integer', minimum: 1, maximum: 20 } },
  { actionCode: shortText },
);

const body = record({
  paymentMethod: shortText,
  callBackUrl_Succes: address,
  callBackUrl_Failed: address,
  amyyonOrderLines: listOf(ticketLine, 20),
  globalResellerOrderLines: listOf(record({ reservationId: shortText }), 20),
  invoiceContactInfo: { type: 'object', additionalProperties: { type: 'string' } },
});

const wayBack = {
  nl: {
    title: 'Ga terug naar de app',
    text: 'Je kunt deze pagina sluiten. Bij Mijn tickets zie je of de betaling is gelukt.',
    app: 'Open de app op je telefoon',
    browser: 'Mijn tickets in de browser',
  },
  en: {
    title: 'Go back to the app',
    text: 'You can close this page. My tickets shows whether the payment has succeeded.',
    app: 'Open the app on your phone',
    browser: 'My tickets in the browser',
  },
};

/** One order for the operator's tickets and the reseller's reservations together. */
export const orderOffice: Office = (routes, context) => {
  answerRefusals(routes, ({ code, message }) => ({ errorCode: code, message }));

  routes.post<{ Body: OrderRequest }>('/ticketing/Order', { schema: { body } }, async (request) => {
    const { payment, tickets } = placeOrder(request.body, context);
    const page = `${request.protocol}://${request.host}/web/pay/${payment.id}`;
    return { tickets, paymentPageUri: payment.outcome ? 'NOPAYMENT' : page };
  });

  routes.get('/tickets/purchase-complete', { config: { isPublic: true } }, (request, reply) => {
    const texts = wayBack[pageLanguage(request)];
    return sendPage(reply, {
      title: texts.title,
      body: html`<p>${texts.text}</p>
        <a class="button" href="/tickets/mine">${texts.browser}</a>
        <a class="button secondary" href="velunoapp://tickets/mine">${texts.app}</a>`,
    });
  });
};
