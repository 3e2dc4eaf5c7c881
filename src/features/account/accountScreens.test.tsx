/*
 * Draws the account screens against a test account and checks both what the customer sees and what
 * its gateway was asked. A fresh account is started before each test and its gateway closed
 * afterwards, so answers ordered in one test don't reach the next. Tests order an answer for a
 * path before the action that requests it, then compare the requests recorded for that path.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { plainStorage } from '@/platform/storage/plainStorage';
import { drawView } from '@/testing/drawView';
import { sampleLogin, startTestAccount, type TestAccount } from '@/testing/startTestAccount';
import { OVChipCardSettingsScreen } from './chip-card/OVChipCardSettingsScreen';
import { MijnVelunoInvoicesScreen } from './invoices/MijnVelunoInvoicesScreen';
import { MijnVelunoLoginScreen } from './login/MijnVelunoLoginScreen';
import { MijnVelunoOrdersScreen } from './orders/MijnVelunoOrdersScreen';
import { OptInsComponent } from './personal/OptInsComponent';
import { MijnVelunoTravelCostNotificationsScreen } from './travel-costs/MijnVelunoTravelCostNotificationsScreen';
import { MijnVelunoTripsScreen } from './trips/MijnVelunoTripsScreen';

let account: TestAccount;
beforeEach(async () => {
  account = await startTestAccount();
});
afterEach(() => account.gateway.close());

// A row holds the text for an empty answer, the screen, the end of the path and a body that counts
// as empty. What empty looks like differs: a result code for trips and orders, an empty list for
// invoices, and no list at all for notifications.
test.each([
  ['No travel history found', MijnVelunoTripsScreen, 'products', { Resultcode: 5 }],
  ['No products found.', MijnVelunoOrdersScreen, 'products', { Resultcode: 5 }],
  ['No invoices found', MijnVelunoInvoicesScreen, 'collection-orders', { CollectionOrders: [] }],
  ['No Veluno Flex notifications found', MijnVelunoTravelCostNotificationsScreen, 'my-notifications', {}],
])('"%s" is said of an empty answer, not of a failed one', async (nothingFound, AccountScreen, path, body) => {
  // The failure comes first on purpose. A screen that showed the empty text whenever it had no
  // data would pass the second half of this test, but not this one. The retry button then loads
  // from the same path again.
  account.gateway.order(`/mijn-veluno/${path}`, { status: 503 });
  await drawView(<AccountScreen />, account.app);
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(nothingFound)).toBeNull();

  account.gateway.order(`/mijn-veluno/${path}`, { status: 200, body });
  fireEvent.press(retry);
  await screen.findByText(nothingFound);
});

test('the trips of the only card are asked for without a choice', async () => {
  const [card] = await account.service.getMyFlexCards();
  // Must be in place before the screen is drawn, as the screen's own load has to receive a single
  // card. That card is taken from the real answer, so the request for its trips still makes sense
  // to the gateway.
  jest.spyOn(account.service, 'getMyFlexCards').mockResolvedValue([card!]);
  await drawView(<MijnVelunoTripsScreen />, account.app);
  // Nothing is pressed before this, so the request can only come from the screen itself. It
  // follows the loading of the cards, hence the wait.
  await waitFor(() => expect(account.gateway.asked('/mijn-veluno/product-trips')).toHaveLength(1));
});

test('orders stand in a tab for each type of product', async () => {
  await drawView(<MijnVelunoOrdersScreen />, account.app);
  await screen.findByText('Flex Basis');
  // The two matches belong to the open tab. That the same text is gone after the press below shows
  // that the tabs replace each other.
  expect(screen.getAllByText('Train active?')).toHaveLength(2);

  fireEvent.press(screen.getByText('Other products'));
  expect(screen.getByText(/3528 0412 7790 3165 -.*N\. Elzenrode/)).toBeTruthy();
  expect(screen.getByText(/€49\.50 -.*iDEAL/)).toBeTruthy();
  expect(screen.queryByText('Train active?')).toBeNull();
});

test('a second press of the submit key costs no second attempt', async () => {
  await drawView(<MijnVelunoLoginScreen />, account.app);
  const password = screen.getByTestId('password-input');
  fireEvent.changeText(screen.getByTestId('email-input'), sampleLogin.email);
  fireEvent.changeText(password, 'wrong');
  fireEvent(password, 'submitEditing');
  // Nothing is awaited between the two events, so the second arrives while the first attempt is
  // still unanswered.
  fireEvent(password, 'submitEditing');

  await screen.findByText(/not known to us\. You still have 2 attempts left/);
  // Other requests for a token may use the same path, so those with the wrong password are picked
  // out by their body.
  expect(
    account.gateway.asked('/mijn-veluno/token').filter(({ body }) => JSON.stringify(body).includes('wrong')),
  ).toHaveLength(1);
});

test('an OV-chipkaart number is called saved only when storage took it', async () => {
  await drawView(<OVChipCardSettingsScreen />, account.app);
  // Writing fails until the mock is restored, which makes the flush after the first press fail.
  // The warnings are silenced because the failure is logged.
  const fullDisk = jest.spyOn(plainStorage, 'setItem').mockRejectedValue(new Error('The disk is full'));
  const warnings = jest.spyOn(console, 'warn').mockImplementation();
  fireEvent.changeText(screen.getByTestId('card-number-input'), '3528041277903165');
  fireEvent.press(screen.getByTestId('add-card'));
  await screen.findByText('Saving failed. Please try again.');
  expect(screen.queryByText(/has been saved/)).toBeNull();

  fullDisk.mockRestore();
  warnings.mockRestore();
  // The number isn't typed again: a failed save has to leave the entry as it was and the button
  // usable.
  fireEvent.press(screen.getByTestId('add-card'));
  await screen.findByText(/has been saved/);
});

test('an opt-in that is switched on and quickly off is off at the back office too', async () => {
  await drawView(<OptInsComponent />, account.app);
  const optIn = await screen.findByTestId('OptInOPTMARSwitch');
  const saves = () => account.gateway.asked('/mijn-veluno/my-opt-ins').filter(({ method }) => method !== 'GET');

  // Holds the first save open, so that switching off happens while switching on is still
  // unanswered. Until the gateway is mended just the PUT may have been sent; the DELETE has to
  // wait its turn, or the two could arrive in the wrong order.
  account.gateway.order('/mijn-veluno/my-opt-ins', 'late answer');
  fireEvent(optIn, 'valueChange', true);
  fireEvent(optIn, 'valueChange', false);
  await waitFor(() => expect(saves()).toMatchObject([{ method: 'PUT' }]));
  account.gateway.mend();
  await waitFor(() => expect(saves()).toMatchObject([{ method: 'PUT' }, { method: 'DELETE' }]));
  expect(optIn).not.toBeChecked();
});

test('an opt-in moves at once, and goes back when it cannot be saved', async () => {
  await drawView(<OptInsComponent />, account.app);
  const optIn = await screen.findByTestId('OptInOPTMARSwitch');
  const saves = () => account.gateway.asked('/mijn-veluno/my-opt-ins').filter(({ method }) => method !== 'GET');

  fireEvent(optIn, 'valueChange', true);
  await waitFor(() => expect(saves()).toMatchObject([{ method: 'PUT' }]));
  expect(optIn).toBeChecked();

  account.gateway.order('/mijn-veluno/my-opt-ins', { status: 503 });
  fireEvent(optIn, 'valueChange', false);
  // Checked without waiting, since the switch has to move before there is an answer. The line
  // after it waits for the refusal to turn it back on.
  expect(optIn).not.toBeChecked();
  await waitFor(() => expect(optIn).toBeChecked());
});
