import { ErrorDescription } from '@/features/account/public/client/resultCodes';
import type { OVChipCardDTO } from '@/features/account/public/records/ovChipCard';
import { toAmount } from '../money';
import type { Office } from '../office';
import { record, shortText } from '../schema';
import { failedAction, success } from './answers';
import { cardBalance } from './cardBalance';
import type { Customer } from './customer';

export const cardRoutes: Office = (routes) => {
  routes.get('/mijn-veluno/cards', async ({ customer }) => ({ ...success, Cards: customer.cards.map(describeCard) }));

  routes.post<{ Body: OVChipCardDTO }>(
    '/mijn-veluno/cards',
    { schema: { body: record({ EngravedCardId: shortText, CardHolder: shortText }) } },
    async ({ customer, body: { EngravedCardId, CardHolder } }) => {
      if (cardBalance(EngravedCardId) === undefined) return failedAction(ErrorDescription.noValidOVChipCard);
      if (customer.cards.some(({ engravedId }) => engravedId === EngravedCardId)) {
        return failedAction(ErrorDescription.alreadyEntered);
      }
      customer.cards.push({ engravedId: EngravedCardId, name: CardHolder });
      return success;
    },
  );

  routes.delete<{ Querystring: { EngravedCardId: string } }>(
    '/mijn-veluno/cards',
    { schema: { querystring: record({ EngravedCardId: shortText }) } },
    async ({ customer, query }) => {
      customer.cards = customer.cards.filter(({ engravedId }) => engravedId !== query.EngravedCardId);
      return success;
    },
  );
};

function describeCard({ engravedId, name }: Customer['cards'][number]): OVChipCardDTO {
  return { CardHolder: name, EngravedCardId: engravedId, TravelBudget: toAmount(cardBalance(engravedId) ?? 0) };
}
