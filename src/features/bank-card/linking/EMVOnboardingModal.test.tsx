/*
 * Tests the linking modal from the step of the code on, with the lookup of `EmvService` replaced
 * by a promise that each test settles itself. `enters` fills in the form and presses the button;
 * the tests then look at the calls made, or let the answer come and look at the screen.
 */
import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { EmvService } from '../public/back-office/EmvService';
import type { TransactionTravelDetails } from '../public/trips/Trip';
import { EMVOnboardingModal } from './EMVOnboardingModal';

const code = 'NLOV12AB34CD56EF78';
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

/** At the step of the code, with a back office that answers when the test says so. */
async function enters(codeText: string, amountText: string) {
  const { injector } = await drawView(<EMVOnboardingModal initialStep="enterCode" cancel={() => {}} />);
  let answer: (details: TransactionTravelDetails) => void;
  // The promise runs its function at once, so `answer` is set before the button is pressed.
  const lookUp = jest
    .spyOn(injector.resolve(EmvService), 'getTravelDetailsForTransaction')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  fireEvent.changeText(screen.getByLabelText('Reference code'), codeText);
  fireEvent.changeText(screen.getByLabelText('Payment amount'), amountText);
  await press('Find my journey');
  return { lookUp, answer: () => act(async () => answer({ xBot: 'x1', trips: [] })) };
}

// The first row takes the first of two codes and puts it in capitals. The last three leave the
// button disabled: a code with a character too many, an amount of zero, and a text without digits.
test.each([
  [`OVpay: ${code.toLowerCase()}, NLOV00000000000000`, '€ 5,2.5', [[code, 5.25]]],
  [code, '.5', [[code, 0.5]]],
  [`${code}9`, '5', []],
  [code, '0,00', []],
  [code, 'five', []],
])('"%s" and "%s" look up %j', async (codeText, amountText, lookups) => {
  const { lookUp } = await enters(codeText, amountText);
  expect(lookUp.mock.calls).toEqual(lookups);
});

test('a payment without trips can be confirmed, and the way back leads to an empty form', async () => {
  await (await enters(code, '5')).answer();
  await screen.findByText('Your most recent trip');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.getByLabelText('Reference code')).toHaveDisplayValue('');
});

// Leaving for the explanation removes the form that asked, and coming back draws a new one. The
// timer at the end gives a late answer the time to show, so the check can't pass too early.
test('an answer that comes after the traveller has left the step is dropped', async () => {
  const { answer } = await enters(code, '5');
  await press('Where can I find my reference code?');
  await press('I understand');
  await answer();
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(screen.getByText('Enter your reference code')).toBeOnTheScreen();
});
