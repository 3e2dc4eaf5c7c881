import type { Office } from '../office';
import { answerRefusals } from '../Refusal';
import { listOf, record, shortText } from '../schema';
import { html } from '../web/html';
import { pageLanguage, sendPage } from '../web/sendPage';
import { totalOf } from './Payments';
import { LineRefusal, type OrderRequest, placeOrder } from './placeOrder';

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
  answerRefusals(routes, (refusal) => ({
    errorCode: refusal.code,
    message: refusal.message,
    ...(refusal instanceof LineRefusal && { refusedLine: refusal.refusedLine }),
  }));

  routes.post<{ Body: OrderRequest; Headers: { 'idempotency-key'?: string } }>(
    '/ticketing/Order',
    { schema: { body, headers: record({}, { 'idempotency-key': shortText }) } },
    async (request) => {
      const { payment, tickets } = placeOrder(request.body, request.headers['idempotency-key'], context);
      const page = `${request.protocol}://${request.host}/web/pay/${payment.id}`;
      return { tickets, paymentPageUri: totalOf(payment) === 0 ? 'NOPAYMENT' : page };
    },
  );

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
