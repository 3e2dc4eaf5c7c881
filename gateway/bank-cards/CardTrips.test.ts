import { DateTime } from 'luxon';
import { createOfficeContext } from '../officeContext';
import { type BankCard, bankCards } from './bankCards';
import { CardTrips, totalFareOf } from './CardTrips';

const days = ['2026-03-02', '2026-03-29', '2026-07-15', '2026-10-25', '2026-12-26'];

test.each(days)('on %s each payment is what its trips cost, and a history ends yesterday', (date) => {
  const now = DateTime.fromISO(`${date}T08:15`);
  const trips = new CardTrips(createOfficeContext({ clock: { now: () => now }, say() {} }));
  const cards = Object.values<BankCard>(bankCards).filter(({ isBlocked }) => !isBlocked);

  expect(cards.map((card) => totalFareOf(trips.latest(card, card.outings[0]!)))).toEqual(
    cards.map(({ amountInCents }) => amountInCents),
  );
  for (const card of cards) {
    const history = trips.between(card, now.minus({ years: 20 }), now.plus({ days: 1 }));
    const moments = history.map(({ departure, arrival }) => Date.parse((departure ?? arrival)!.dateTime!));
    expect(moments).toEqual([...moments].sort((a, b) => b - a));
    expect(moments[0]).toBeLessThan(now.startOf('day').toMillis());
    expect(new Set(history.map(({ tripId }) => tripId)).size).toBe(history.length);
  }
});
