/*
 * Drives the dialog through a server failure and then a refusal, with a mock in place of the
 * `addActionCode` service.
 */
import 'react-native-gesture-handler/jestSetup';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AmyyonApiError } from '@/features/tickets/public/amyyon/AmyyonApiError';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { ActionCodeModal } from './ActionCodeModal';
import { addActionCode } from './addActionCode';

test('a code can be sent again after a failure, but not after a refusal', async () => {
  const app = await startTestApp();
  const add = jest.fn();
  app.injector.bindTo(addActionCode, add);
  await drawView(<ActionCodeModal isVisible onClose={() => {}} />, app);
  // Typed once for both attempts, since new text would clear the failure and enable the button
  // again.
  fireEvent.changeText(screen.getByDisplayValue(''), 'korting');

  async function confirmsAndReads(status: number, Resultcode: number, text: RegExp) {
    add.mockRejectedValueOnce(new AmyyonApiError({ status, body: { Resultcode } }));
    fireEvent.press(screen.getByText('Confirm'));
    await waitFor(() => screen.getByText(text));
    return screen.getByRole('button', { name: 'Confirm' });
  }
  // This order is needed: after the refusal the button is disabled, so a further press would send
  // nothing.
  expect(await confirmsAndReads(500, 9999, /try again later/)).toBeEnabled();
  expect(await confirmsAndReads(400, 1088, /is not valid/)).toBeDisabled();
});
