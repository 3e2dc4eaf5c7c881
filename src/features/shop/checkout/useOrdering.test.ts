/*
 * Runs the ordering hook against a test app in which storage can be made to fail on demand. Three
 * presses on pay follow one another: storage fails before the order, then during it, then not at
 * all. The steps build on each other, as the cart and the order of one press are the starting
 * point of the next.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';
import { useOrdering } from './useOrdering';

const paymentPage = 'https://pay.example/1';

// Puts back the spies on the console, the alert, the browser and storage, which are shared
// objects.
afterEach(() => jest.restoreAllMocks());

test('an order and its tickets are in storage before the traveller gets to pay', async () => {
  const app = await startTestApp();
  // The console hears that the one screen of a test has nowhere to go back to.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // Earlier calls are cleared, so that the expectations below only see those of this test.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  // Each call returns the spy that has to be restored before storage works again.
  const diskIsFull = () => jest.spyOn(encryptedStorage, 'setItem').mockRejectedValue(new Error('The disk is full'));
  const placeOrder = jest
    .spyOn(app.injector.resolve(MultiTicketingService), 'placeOrder')
    .mockResolvedValue({ amyyonTickets: [{ ticketId: 'b2', productId: '2000' }], paymentUri: paymentPage });
  app.store.dispatch(app.injector.resolve(shoppingCartStore).actions.addItem('2000'));
  const { result } = renderHook(useOrdering, { wrapper: surroundingsOf(app) });

  async function pressesPay() {
    // The hook's order returns nothing to wait for, so the end of a press is read from isOrdering.
    await act(async () => result.current.order(app.store.getState().shoppingCart.items));
    await waitFor(() => expect(result.current.isOrdering).toBe(false));
  }

  // Nothing can be written, so the order may not even be sent.
  let writing = diskIsFull();
  await pressesPay();
  expect(alert.mock.lastCall![1]).toMatch('Nothing has been paid');
  expect(placeOrder).not.toHaveBeenCalled();

  writing.mockRestore();
  // Storage works until the order is being placed and fails from then on, so the answer with the
  // ticket can't be kept. This holds for one call; the third press gets the plain answer again.
  placeOrder.mockImplementationOnce(async () => {
    writing = diskIsFull();
    return { amyyonTickets: [{ ticketId: 'b2', productId: '2000' }], paymentUri: paymentPage };
  });
  await pressesPay();
  // One alert for each failed press. The payment address is known by now, yet the page stays
  // closed.
  expect(alert).toHaveBeenCalledTimes(2);
  expect(openURL).not.toHaveBeenCalled();

  writing.mockRestore();
  await pressesPay();
  expect(openURL).toHaveBeenCalledWith(paymentPage);
  // These calls come from the second and third press, as the first never got this far. The same id
  // shows that the retry repeats the order and doesn't make a new one.
  const [first, second] = placeOrder.mock.calls;
  expect(second![0].id).toBe(first![0].id);
});
