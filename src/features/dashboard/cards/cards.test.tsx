import { act, screen } from '@testing-library/react-native';
import type { DurationLike } from 'luxon';
import { DateTime, Duration } from 'luxon';
import { Bearer } from '@/features/bank-card/public/bearers/Bearer';
import { emvStore } from '@/features/bank-card/public/bearers/emvStore';
import { Product } from '@/features/tickets/public/records/product';
import { ActivatedPurchase } from '@/features/tickets/public/records/purchase';
import { ActivatedTicket } from '@/features/tickets/public/records/ticket';
import { barcodeSlice } from '@/features/tickets/public/store/barcodeSlice';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { bankCards } from '../../../../gateway/bank-cards/bankCards';
import { startTestGateway } from '../../../../gateway/testGateway';
import { DashboardEmvDebt, DashboardMissedCkiCko } from './bankCardWarnings';
import { DashboardTicketButton } from './DashboardTicketButton';

/** The gateway lays out its city at the first question. */

const weekTicket = new Product('week', 'Week', '', Duration.fromObject({ days: 7 }), 4000);

function runningFor(id: string, timeLeft: DurationLike) {
  const start = DateTime.now().plus(timeLeft).minus({ days: 7 });
  return new ActivatedPurchase(id, start, weekTicket.id, weekTicket, [new ActivatedTicket(id, id, start, '')]);
}

test.each([
  [{ seconds: 50 }, '0 min.'],
  [{ hours: 1, seconds: 30 }, '1 hour and 0 min.'],
  [{ days: 1, minutes: 5, seconds: 30 }, '1 day 0 hours and 5 min.'],
  [{ days: 2, hours: 1, seconds: 30 }, '2 days 1 hour and 0 min.'],
])('the ticket that ends first, in %j, reads "%s"', async (timeLeft, text) => {
  const app = await startTestApp();
  const purchases = [
    runningFor('over', { minutes: -1 }),
    runningFor('later', { days: 3 }),
    runningFor('first', timeLeft),
  ];
  app.store.dispatch(barcodeSlice.actions.purchasesReceived(purchases));
  await app.persistor.flush('barcodes');
  await drawView(<DashboardTicketButton />, app);
  expect(screen.getByTestId('ticket-first')).toHaveTextContent(`Your ticket expires in: ${text}`, { exact: false });
});

test('only the first bank card is warned of, and the next takes its place', async () => {
  const gateway = await startTestGateway();
  const app = await startTestApp({ gateway });
  const { actions } = app.injector.resolve(emvStore);
  for (const { xBot } of [bankCards.forgetful, bankCards.inDebt]) {
    app.store.dispatch(actions.addBearer(new Bearer(xBot, 'Pas', 'card', 'skyBlue')));
  }
  await drawView(
    <>
      <DashboardEmvDebt />
      <DashboardMissedCkiCko />
    </>,
    app,
  );
  await screen.findByTestId('missed-cki-cko');
  expect(screen.queryByTestId('emv-debt')).toBeNull();

  act(() => {
    app.store.dispatch(actions.removeBearer(bankCards.forgetful.xBot));
  });
  await screen.findByTestId('emv-debt');
  expect(screen.queryByTestId('missed-cki-cko')).toBeNull();
  await gateway.close();
});
