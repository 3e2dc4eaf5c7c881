/*
 * Serves the home page, the list of products and the page of a single product. Each path is
 * registered through addPage, which finds out who is visiting and passes the visit and the
 * customer to the function that writes the page. Links and redirects are built with the visit's
 * addressOf, which keeps the visitor in the language of the current address.
 */
import type { FastifyReply } from 'fastify';
import type { DateTime } from 'luxon';
import { formatCardNumber } from '@/features/account/public/chip-card/cardNumber';
import { toEuros } from '../../money';
import type { Office } from '../../office';
import { html } from '../../web/html';
import { type Customer, fullNameOf, type Product } from '../customer';
import { startOfProducts } from '../productRecords';
import { accountPath, type Visit, visitOf, visitorOf } from './siteVisit';

/** The account site's pages for a customer who is logged in; anyone else is sent to its login. */
export const customerPages: Office = (routes, context) => {
  // Keeps the login check in one place: a page added here cannot be answered without a customer.
  function addPage(path: string, answer: (visit: Visit, customer: Customer, reply: FastifyReply) => unknown) {
    routes.get(`${accountPath}/${path}`, (_, reply) => {
      const visit = visitOf(reply);
      // This can also set the cookie, when the token came in the app's header, so it has to run
      // before the reply is sent.
      const customer = visitorOf(reply, context);
      return customer ? answer(visit, customer, reply) : reply.redirect(visit.addressOf('inloggen'));
    });
  }

  addPage('', sendHome);
  addPage('cardproduct/', sendOrders);
  addPage('cardproduct/:id', (visit, { products }, reply) => {
    // Searches just the visitor's own products. An id that is not among them leads back to the
    // list instead of to an error.
    const product = products.find(({ id }) => id === (reply.request.params as { id: string }).id);
    return product ? sendOrder(visit, product, context.clock.now()) : reply.redirect(visit.addressOf('cardproduct/'));
  });
};

function sendHome({ texts, addressOf, send }: Visit, customer: Customer) {
  return send(
    texts.home,
    html`<p>${texts.loggedInAs} ${fullNameOf(customer)}.</p>
      <a class="button" href="${addressOf('cardproduct/')}">${texts.orders}</a>`,
  );
}

function sendOrders({ texts, addressOf, send }: Visit, { products }: Customer) {
  // The rows are themselves html pieces, nested in the table below as an array.
  const rows = products.map(
    ({ id, description, engravedId, price }) => html`<tr>
      <td><a href="${addressOf(`cardproduct/${id}`)}">${description}</a><br>${formatCardNumber(engravedId)}</td>
      <td>${toEuros(price)}</td>
    </tr>`,
  );
  return send(
    texts.orders,
    html`${rows.length > 0 ? html`<table>${rows}</table>` : html`<p>${texts.noOrders}</p>`}
      <a class="button secondary" href="${addressOf('')}">${texts.backHome}</a>`,
  );
}

function sendOrder({ texts, addressOf, send }: Visit, product: Product, now: DateTime) {
  // Pairs of label and value, shown in this order. The price of a flex product is labelled as
  // monthly, as it is charged on each month's invoice, and the other products get the plain label.
  const facts = [
    [texts.card, formatCardNumber(product.engravedId)],
    [texts.reference, product.id],
    [texts.start, startOfProducts(now).toFormat('dd-MM-yyyy')],
    [product.flex ? texts.pricePerMonth : texts.price, toEuros(product.price)],
  ];
  return send(
    product.description,
    html`<table>${facts.map(([name, value]) => html`<tr><th>${name}</th><td>${value}</td></tr>`)}</table>
      <a class="button secondary" href="${addressOf('cardproduct/')}">${texts.orders}</a>`,
  );
}
