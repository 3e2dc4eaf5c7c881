import { waitFor } from '@testing-library/react-native';
import { getBrightnessAsync } from 'expo-brightness';
import { Linking, Platform } from 'react-native';
import { walk } from './harness/walk';

const mockWallet = { isSuppressed: false };
jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  requireNativeModule: (name: string) =>
    name === 'PassKitSuppression'
      ? {
          requestPassKitSuppression: async () => Object.assign(mockWallet, { isSuppressed: true }),
          endPassKitSuppression: async () => Object.assign(mockWallet, { isSuppressed: false }),
        }
      : jest.requireActual('expo').requireNativeModule(name),
}));

const phone = async () => ({ brightness: await getBrightnessAsync(), isWalletAway: mockWallet.isSuppressed });

walk('a traveller orders a day out and a ticket over a broken line, and shows both', async ({ app, gateway }) => {
  const forInspection = { brightness: 1, isWalletAway: Platform.OS === 'ios' };
  const asUsual = { brightness: 0.5, isWalletAway: false };

  await app.open('velunoapp://tickets/attraction');
  await app.press('Dierenpark Hertenkamp');
  await app.pressId('continueStep1');
  await app.press('Plus, Volwassene');
  await app.takesPicture('day-out');
  await app.press('Afrekenen');
  await app.press('Andere tickets toevoegen');
  await app.press('Abonnementen');
  await app.sees('Flex Vrij');
  await app.takesPicture('subscriptions');
  await app.press('en dagtickets');
  await app.pressId('product_2000');
  await app.takesPicture('cart');
  await app.press('Doorgaan');
  await app.types('kim@post.example', 'E-mail voor factuur');
  await app.takesPicture('checkout');
  await app.goesBack();
  await app.press('Doorgaan');
  await app.press(/^Akkoord$/);
  gateway.order('/ticketing/Order', 'lost answer');
  await app.press('Tickets betalen');
  await app.answersAlert('Er is niets betaald', 'OK');
  gateway.mend();
  await app.press('Tickets betalen');

  await app.sees('Wachten op betaling');
  await waitFor(() => expect(Linking.openURL).toHaveBeenCalled());
  const [paymentPage] = jest.mocked(Linking.openURL).mock.lastCall!;
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  await fetch(paymentPage, { method: 'POST', headers, body: 'choice=pay' });
  await app.lookAwayAndBack();

  await app.seesId('activate-ticket');
  await app.takesPicture('my-tickets');
  await app.pressId('activate-ticket');
  await app.press('Ticket activeren');
  expect(await getBrightnessAsync()).toBe(asUsual.brightness);
  await app.answersAlert('wilt activeren', 'Activeer ticket');
  await app.seesId('top-barcode');
  await app.takesPicture('ticket');
  expect(await phone()).toEqual(forInspection);
  await app.pressId('button_close');
  expect(await phone()).toEqual(asUsual);

  await app.pressId('reservation_active_0');
  await app.seesId('top-barcode');
  expect(await phone()).toEqual(forInspection);
  // A link leads away from the open carousel.
  await app.followsLink('velunoapp://tickets/group');
  await app.sees('Groepsdagticket');
  await app.takesPicture('shop');
  expect(await phone()).toEqual(asUsual);
});
