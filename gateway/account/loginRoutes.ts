/*
 * Logs customers in, renews their session and opens new accounts. Logging in and renewing both
 * answer with LoginStatus and the tokens together, while a new account gets no session here: its
 * customer is sent a link for a password first.
 */
import { ResultCode } from '@/features/account/public/client/resultCodes';
import type { AccountDTO } from '@/features/account/public/records/user';
import type { Office } from '../office';
import { record, shortText } from '../schema';
import { AccountMail } from './AccountMail';
import { accountSchema, changesIn } from './accountFields';
import { notAuthorized, refusal, success } from './answers';
import { Customers } from './Customers';
import { readBearer, Tokens } from './Tokens';

/** The calls that need no access token. */
export const loginRoutes: Office = (routes, { resolve }) => {
  const customers = resolve(Customers);
  const tokens = resolve(Tokens);

  routes.post<{ Body: { Email: string; Password: string } }>(
    '/mijn-veluno/token',
    { schema: { body: record({ Email: shortText, Password: shortText }) } },
    async ({ body }, reply) => {
      const login = customers.checkLogin(body.Email, body.Password);
      if (login.status === 'Valid') return { LoginStatus: 'Valid', ...tokens.startSession(login.customer.id) };

      // Set once for the three refusals below, which differ in their body but share this status.
      reply.status(401);
      if (login.status === 'Unknown') return refusal(ResultCode.accountNotFound, 'Account not found');
      if (login.status === 'Invalid') return { LoginStatus: 'Invalid', AttemptsLeft: String(login.attemptsLeft) };
      return { LoginStatus: login.status };
    },
  );

  // The token to renew comes from the header myamyaccesstoken, not from the body. If refresh
  // yields nothing, the answer is 403.
  routes.post('/mijn-veluno/refreshtoken', async ({ headers }, reply) => {
    const renewed = tokens.refresh(readBearer(headers.myamyaccesstoken));
    return renewed ? { LoginStatus: 'Valid', ...renewed } : reply.status(403).send(notAuthorized);
  });

  routes.post<{ Body: AccountDTO }>('/mijn-veluno/account', { schema: { body: accountSchema } }, async (request) => {
    // A missing address becomes the empty string, which the pattern below refuses.
    const Email = request.body.Email?.trim() ?? '';
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(Email)) return refusal(ResultCode.inputNotValid, 'Email is not valid');
    if (customers.byEmail(Email)) return refusal(ResultCode.accountAlreadyExists, 'Account already exists');

    // Email comes after the spread so that the trimmed address, the one that was checked, is what
    // gets stored. The customer is added before the mail is sent.
    resolve(AccountMail).sendPasswordLink(customers.add({ ...changesIn(request.body), Email }), request);
    return success;
  });
};
