import type { CardBalanceDto } from '@/features/dashboard/public/balance/TranslinkApi';
import { createRandom } from '../city/random';
import type { Office } from '../office';
import { record } from '../schema';

const cardSchema = record({ engravedId: { type: 'string', pattern: '^\\d{16}$' } });

/** The national back office of the OV-chipkaart. The last four digits of a number choose its rarer answers. */
export const translinkOffice: Office = (routes, { clock }) => {
  routes.post<{ Body: { engravedId: string } }>(
    '/translink/saldo',
    { schema: { body: cardSchema } },
    ({ body: { engravedId } }, reply) => {
      if (engravedId.endsWith('0404')) return reply.status(404).send({ message: 'This card has been withdrawn' });
      if (engravedId.endsWith('0408')) return reply.status(408).send({ message: 'This is a business card' });
      if (engravedId.endsWith('0000')) return {};

      const today = clock.now().startOf('day');
      const random = createRandom(`${engravedId}/${today.toISODate()}`);
      return {
        cardBalance: random.whole(-400, 6000) / 100,
        lastActivityTime: today.minus({ minutes: random.whole(60, 600) }).toISO()!,
      } satisfies CardBalanceDto;
    },
  );
};
