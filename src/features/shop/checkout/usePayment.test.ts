/*
 * Presses pay through the hook in a started test app whose encrypted storage refuses to write, and
 * checks what the traveller is told and whether the payment page opens. The helper plays the scene
 * up to the alert, with the ordering call and the opening of links mocked, and then lets storage
 * write again. A button that a test presses afterwards therefore finds storage that works.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { TicketKind } from '../public/cart/cartItem';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';
import { usePayment } from './usePayment';

const paymentPage = 'https://pay.example/1';

afterEach(() => jest.restoreAllMocks());

/** Presses the pay button on a phone whose disk is full, and waits for what the traveller is told. */
async function paysWithFullDisk(paymentUri: string, { hasUnsavedTicket = false } = {}) {
  const app = await startTestApp();
  // The console hears that the one screen of a test has nowhere to go back to.
  jest.spyOn(console, 'error').mockImplementation();
  const writing = jest.spyOn(encryptedStorage, 'setItem').mockRejectedValue(new Error('The disk is full'));
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // Where openURL is a mock already, spyOn gives back that same mock with its earlier calls, which
  // would spoil the check that no page was opened.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const placeOrder = jest
    .spyOn(app.injector.resolve(MultiTicketingService), 'placeOrder')
    .mockResolvedValue({ amyyonTickets: [{ ticketId: 'b2', productId: '2000' }], paymentUri });
  const { addPurchases } = app.injector.resolve(barcodeStore).actions;
  // Added while writing fails, so this ticket is in the store but not in storage when pay is
  // pressed.
  if (hasUnsavedTicket) app.store.dispatch(addPurchases([{ ticketId: 'a1', productId: '2000' }]));

  const { result } = renderHook(usePayment, { wrapper: surroundingsOf(app) });
  await act(async () => result.current.pay([{ kind: TicketKind.itemWithoutActionCode, productId: '2000', count: 1 }]));
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // Nothing is being paid before the order begins either, so this wait tells something only after
  // the alert has been seen.
  await waitFor(() => expect(result.current.isPaying).toBe(false));
  writing.mockRestore();
  // Puts the tickets that are still waiting into storage, before a test presses a button of the
  // alert.
  await act(() => app.persistor.flush('barcodes'));

  const [, message, buttons] = alert.mock.lastCall!;
  return { message, buttons, placeOrder, openURL };
}

test('no order is placed while storage is known to fail', async () => {
  const { message, placeOrder } = await paysWithFullDisk(paymentPage, { hasUnsavedTicket: true });
  expect(message).toMatch('Nothing has been paid');
  expect(placeOrder).not.toHaveBeenCalled();
});

test('the payment page waits until the tickets are in storage, and then needs no second order', async () => {
  const { buttons, placeOrder, openURL } = await paysWithFullDisk(paymentPage);
  expect(openURL).not.toHaveBeenCalled();
  // The last button goes on to the payment page of the order that was already placed.
  await act(async () => buttons?.at(-1)?.onPress?.());
  expect(openURL).toHaveBeenCalledWith(paymentPage);
  expect(placeOrder).toHaveBeenCalledTimes(1);
});

test('the traveller is told of a free ticket that closing the app would lose', async () => {
  const { message } = await paysWithFullDisk('NOPAYMENT');
  expect(message).toMatch('have not been saved on this device yet');
});
