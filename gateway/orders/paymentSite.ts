import { toEuros } from '../money';
import type { Office } from '../office';
import { oneOf, record } from '../schema';
import { html } from '../web/html';
import { type PageLanguage, pageLanguage, sendPage } from '../web/sendPage';
import { type Payment, Payments, totalOf } from './Payments';

const texts = {
  nl: {
    title: 'Betalen',
    total: 'Totaal',
    pay: 'Betaal',
    fail: 'Laat de betaling mislukken',
    cancel: 'Annuleer',
    goOn: 'Verder',
    successful: 'Deze bestelling is al betaald.',
    failed: 'Deze bestelling kan niet meer worden betaald.',
    unknown: 'Deze bestelling bestaat niet.',
  },
  en: {
    title: 'Payment',
    total: 'Total',
    pay: 'Pay',
    fail: 'Let the payment fail',
    cancel: 'Cancel',
    goOn: 'Continue',
    successful: 'This order has already been paid.',
    failed: 'This order can no longer be paid.',
    unknown: 'This order does not exist.',
  },
};

const body = record({ choice: oneOf('pay', 'fail', 'cancel') });

/** The payment provider's page, on which the traveller chooses how the payment ends. */
export const paymentSite: Office = (routes, context) => {
  const payments = context.resolve(Payments);

  routes.get<{ Params: { id: string } }>('/pay/:id', (request, reply) => {
    const language = pageLanguage(request);
    const { title, ...notices } = texts[language];
    const payment = payments.find(request.params.id);
    if (!payment) return sendPage(reply.status(404), { title, body: html`<p>${notices.unknown}</p>` });
    const status = payments.statusOf(payment);
    return sendPage(reply, {
      title,
      body:
        status === 'open'
          ? form(payment, language)
          : html`<p>${notices[status]}</p><a class="button" href="${payment.returnTo[status]}">${notices.goOn}</a>`,
    });
  });

  routes.post<{ Params: { id: string }; Body: { choice: string } }>(
    '/pay/:id',
    { schema: { body } },
    (request, reply) => {
      const payment = payments.find(request.params.id);
      if (!payment) return reply.redirect(request.url, 303);
      payments.settle(payment, request.body.choice === 'pay' ? 'successful' : 'failed');
      return reply.redirect(payment.returnTo[payment.outcome ?? 'failed'], 303);
    },
  );
};

function form(payment: Payment, language: PageLanguage) {
  const { total, pay, fail, cancel } = texts[language];
  return html`<table>
      ${payment.lines.map(({ description, cents }) => html`<tr><td>${description[language]}</td><td>${toEuros(cents, language)}</td></tr>`)}
      <tr><th>${total}</th><td><strong>${toEuros(totalOf(payment), language)}</strong></td></tr>
    </table>
    <form method="post">
      <button name="choice" value="pay">${pay}</button>
      <button name="choice" value="fail" class="secondary">${fail}</button>
      <button name="choice" value="cancel" class="secondary">${cancel}</button>
    </form>`;
}
