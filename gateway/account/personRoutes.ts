/*
 * Lets a logged-in customer read and change their own data and opt-ins, log out, and close the
 * account. The handlers work directly on the customer object that comes with the request: they
 * change its person or replace its optIns, and call no separate step to save. Tokens and Customers
 * are needed just for ending a session or the account.
 */
import { ErrorDescription, ResultCode } from '@/features/account/public/client/resultCodes';
import type { OptInDTO } from '@/features/account/public/records/optIn';
import type { AccountDTO } from '@/features/account/public/records/user';
import type { Office } from '../office';
import { oneOf, record } from '../schema';
import { accountSchema, addressFields, canBeSaved, changesIn, nameFields } from './accountFields';
import { failedAction, refusal, success } from './answers';
import { Customers } from './Customers';
import { readBearer, Tokens } from './Tokens';

const offeredOptIns: OptInDTO[] = [
  { OptInId: 'OPTVELUNO', OptInDescription: 'De nieuwsbrief van Veluno' },
  { OptInId: 'OPTAAN', OptInDescription: 'Aanbiedingen en uitjes in Lindervoort' },
  { OptInId: 'OPTPOST', OptInDescription: 'De dienstregeling per post' },
  { OptInId: 'OPTMAR', OptInDescription: 'Uitnodigingen voor reizigersonderzoek' },
];

type OptInChoice = Pick<OptInDTO, 'OptInId'>;
/**
 * The allowed ids are taken from the list above, so an opt-in added there is accepted by the
 * routes at once.
 */
const optInChoice = record({ OptInId: oneOf(...offeredOptIns.map(({ OptInId }) => OptInId)) });

/** The customer's own data and wishes, and the end of a session or of the account. */
export const personRoutes: Office = (routes, { resolve }) => {
  routes.get('/mijn-veluno/login', async ({ customer }) => ({ LoginStatus: 'Valid', Person: customer.person }));

  routes.post('/mijn-veluno/logout', async ({ headers }) => {
    resolve(Tokens).endSession(readBearer(headers.myamyaccesstoken));
    return success;
  });

  routes.put<{ Body: AccountDTO }>(
    '/mijn-veluno/account',
    { schema: { body: accountSchema } },
    async ({ customer, body }) => {
      // Both checks come before anything is assigned, so a refused request leaves the person as it
      // was, even if just the address is wrong.
      if (!canBeSaved(body, nameFields)) return failedAction(ErrorDescription.failedSavingAccount);
      if (!canBeSaved(body, addressFields)) return failedAction(ErrorDescription.failedSavingAddress);
      // Changes the existing object instead of replacing it, so fields that changesIn does not
      // return keep their value.
      Object.assign(customer.person, changesIn(body));
      return success;
    },
  );

  routes.delete('/mijn-veluno/account', async ({ customer }) => {
    // Products block the removal, and the check comes first so that a refusal leaves the
    // customer's tokens alone.
    if (customer.products.length > 0) return refusal(ResultCode.ActiveProductsLinked, 'Active products are linked');
    resolve(Tokens).withdrawAllOf(customer);
    resolve(Customers).remove(customer);
    return success;
  });

  routes.get('/mijn-veluno/opt-ins', async () => ({ ...success, OptIns: offeredOptIns }));

  // Filtering the offered list gives the descriptions along with the ids, in the order of that
  // list rather than the order of choosing.
  routes.get('/mijn-veluno/my-opt-ins', async ({ customer }) => ({
    ...success,
    OptIns: offeredOptIns.filter(({ OptInId }) => customer.optIns.includes(OptInId)),
  }));

  routes.put<{ Body: OptInChoice }>(
    '/mijn-veluno/my-opt-ins',
    { schema: { body: optInChoice } },
    async ({ customer, body }) => {
      // The set makes a repeated choice harmless: the id is kept once and the answer is still
      // success.
      customer.optIns = [...new Set([...customer.optIns, body.OptInId])];
      return success;
    },
  );

  routes.delete<{ Querystring: OptInChoice }>(
    '/mijn-veluno/my-opt-ins',
    { schema: { querystring: optInChoice } },
    async ({ customer, query }) => {
      // An id that was not chosen changes nothing and is answered with success too.
      customer.optIns = customer.optIns.filter((id) => id !== query.OptInId);
      return success;
    },
  );
};
