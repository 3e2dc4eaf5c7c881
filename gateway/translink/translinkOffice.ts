import type { CardBalanceDto } from '@/features/dashboard/public/balance/TranslinkApi';
import { cardBalance } from '../account/cardBalance';
import { createRandom } from '../city/random';
import type { Office } from '../office';
import { record } from '../schema';

const schema = { body: record({ engravedId: { type: 'string', pattern: '^\\d{16}$' } }) };

/** The national back office of the OV-chipkaart. The last four digits of a number choose its rarer answers. */
export const translinkOffice: Office = (routes, { clock }) => {
  routes.post<{ Body: { engravedId: string } }>('/translink/saldo', { schema }, ({ body: { engravedId } }, reply) => {
    if (engravedId.endsWith('0404')) return reply.status(404).send({ message: 'This card has been withdrawn' });
    if (engravedId.endsWith('0408')) return reply.status(408).send({ message: 'This is a business card' });
    const cents = cardBalance(engravedId);
    if (cents === undefined) return {};

    const lastRide = clock
      .now()
      .startOf('day')
      .minus({ minutes: createRandom(engravedId).whole(60, 600) });
    return { cardBalance: cents / 100, lastActivityTime: lastRide.toISO()! } satisfies CardBalanceDto;
  });
};
