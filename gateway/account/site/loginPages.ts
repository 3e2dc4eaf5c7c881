/*
 * Serves the forms for logging in, for asking a password link and for choosing a password with
 * that link. Logging in issues a site token and puts it in the cookie by which the other pages
 * know the visitor. The link's code is the proof of who may set a password, so it is checked when
 * the form is shown and again when it is sent in.
 */
import type { Office } from '../../office';
import { record, shortText } from '../../schema';
import { html } from '../../web/html';
import { AccountMail } from '../AccountMail';
import { Customers } from '../Customers';
import { Tokens } from '../Tokens';
import { accountPath, rememberVisitor, type Visit, visitOf } from './siteVisit';

/**
 * Used both in the schema of the request and in the form's minlength, so that browser and server
 * ask for the same.
 */
const shortestPassword = 8;

/** The account site's pages for logging in and for choosing a password. */
export const loginPages: Office = (routes, { resolve }) => {
  const customers = resolve(Customers);
  const tokens = resolve(Tokens);

  routes.get(`${accountPath}/inloggen`, (_, reply) => sendLogin(visitOf(reply)));

  routes.post<{ Body: { email: string; password: string } }>(
    `${accountPath}/inloggen`,
    { schema: { body: record({ email: shortText, password: shortText }) } },
    ({ body }, reply) => {
      const login = customers.checkLogin(body.email, body.password);
      // Whatever the reason for the refusal, the page and its message are the same. The address is
      // passed along to fill in the field again.
      if (login.status !== 'Valid') return sendLogin(visitOf(reply.status(401)), body.email);
      rememberVisitor(reply, tokens.issue('site', login.customer.id));
      // With 303 the browser fetches the home page with GET, so reloading it does not send the
      // password again.
      return reply.redirect(visitOf(reply).addressOf(''), 303);
    },
  );

  routes.get(`${accountPath}/forgotpassword/`, (_, reply) => {
    const visit = visitOf(reply);
    const { forgotPassword, sendLink } = visit.texts;
    return visit.send(
      forgotPassword,
      html`<form method="post">${emailField(visit)}<button>${sendLink}</button></form>`,
    );
  });

  routes.post<{ Body: { email: string } }>(
    `${accountPath}/forgotpassword/`,
    { schema: { body: record({ email: shortText }) } },
    (request, reply) => {
      const customer = customers.byEmail(request.body.email);
      // An unknown address gets no mail, but the page that follows is the same, so it does not
      // tell whether an account exists.
      if (customer) resolve(AccountMail).sendPasswordLink(customer, request);
      const { texts, send } = visitOf(reply);
      return send(texts.forgotPassword, html`<p>${texts.linkSent}</p>`);
    },
  );

  // Shared by the two password routes, since the code stays in the address when the form is
  // posted.
  const querystring = record({ code: shortText });

  routes.get<{ Querystring: { code: string } }>(
    `${accountPath}/password/`,
    { schema: { querystring } },
    ({ query }, reply) =>
      tokens.holderOf('passwordLink', query.code)
        ? sendPasswordForm(visitOf(reply))
        : sendExpiredLink(visitOf(reply.status(410))),
  );

  routes.post<{ Querystring: { code: string }; Body: { password: string } }>(
    `${accountPath}/password/`,
    { schema: { querystring, body: record({ password: { ...shortText, minLength: shortestPassword } }) } },
    ({ query, body }, reply) => {
      // Looked up anew, because the code may have stopped being valid while the form was open.
      const customer = tokens.holderOf('passwordLink', query.code);
      if (!customer) return sendExpiredLink(visitOf(reply.status(410)));
      customers.setPassword(customer, body.password);
      // Comes after the lookup and the new password, both of which rely on the customer that the
      // link's token led to.
      tokens.withdrawAllOf(customer);
      const { texts, send } = visitOf(reply);
      return send(texts.choosePassword, html`<p>${texts.passwordSaved}</p>`);
    },
  );
};

/**
 * The message depends on refusedEmail being given, not on its content: an empty address that was
 * refused still shows the alert, while a first visit passes nothing.
 */
function sendLogin(visit: Visit, refusedEmail?: string) {
  const { texts, addressOf, send } = visit;
  return send(
    texts.logIn,
    html`${refusedEmail !== undefined && html`<p role="alert">${texts.loginRefused}</p>`}
      <form method="post">
        ${emailField(visit, refusedEmail)}
        <label>${texts.password} <input name="password" type="password" autocomplete="current-password" required></label>
        <button>${texts.logIn}</button>
      </form>
      <a href="${addressOf('forgotpassword/')}">${texts.forgotPassword}</a>`,
  );
}

/**
 * The form has no action, so it posts to the current address and takes the code in the query
 * along. Adding an action without the code would make the request fail its schema.
 */
function sendPasswordForm({ texts, send }: Visit) {
  return send(
    texts.choosePassword,
    html`<form method="post">
      <label>${texts.newPassword}
        <input name="password" type="password" autocomplete="new-password" minlength="${shortestPassword}" maxlength="200" required>
      </label>
      <button>${texts.save}</button>
    </form>`,
  );
}

function sendExpiredLink({ texts, addressOf, send }: Visit) {
  return send(
    texts.choosePassword,
    html`<p>${texts.linkExpired}</p><a href="${addressOf('forgotpassword/')}">${texts.sendLink}</a>`,
  );
}

/**
 * The name of the input must stay email, the key that the schemas of both posting routes ask for.
 */
function emailField({ texts }: Visit, value = '') {
  return html`<label>${texts.email} <input name="email" type="email" autocomplete="email" value="${value}" required></label>`;
}
