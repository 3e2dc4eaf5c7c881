/** @jest-environment jsdom */
import { showAlert } from './showAlert.web';

const answers = { cancel: jest.fn(), remove: jest.fn(), dismiss: jest.fn() };
const buttons = [
  { text: 'Cancel', style: 'cancel', onPress: answers.cancel } as const,
  { text: 'Remove', style: 'destructive', onPress: answers.remove } as const,
];

const dialog = () => document.querySelector('dialog');
const pressKey = (key: string) => dialog()!.dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }));
const pressBeside = () => dialog()!.dispatchEvent(new MouseEvent('click', { clientX: -1 }));
const pressButton = (text: string) =>
  [...document.querySelectorAll('button')].find((b) => b.textContent === text)!.click();

beforeAll(() => {
  // jsdom knows the element, not its operations.
  Object.assign(HTMLDialogElement.prototype, { showModal() {}, close() {} });
});
beforeEach(() => {
  jest.clearAllMocks();
  document.body.replaceChildren();
});

test.each([
  { name: 'a button', close: () => pressButton('Remove'), answer: 'remove' },
  { name: 'Escape, as the cancel button', close: () => pressKey('Escape'), answer: 'cancel' },
] as const)('closes by $name', ({ close, answer }) => {
  showAlert('Remove this card?', undefined, buttons);
  close();
  expect(dialog()).toBeNull();
  expect(
    Object.entries(answers)
      .filter(([, { mock }]) => mock.calls.length)
      .map(([name]) => name),
  ).toEqual([answer]);
});

test('asks for an answer unless it may be dismissed', () => {
  showAlert('Change language', undefined, [{ text: 'OK' }]);
  pressBeside();
  pressKey('Escape');
  expect(dialog()).not.toBeNull();
  pressButton('OK');

  showAlert('Your travel costs', undefined, undefined, { cancelable: true, onDismiss: answers.dismiss });
  pressBeside();
  expect(dialog()).toBeNull();
  expect(answers.dismiss).toHaveBeenCalledTimes(1);
});

test('keeps its keys from what lies under it', () => {
  const closeModal = jest.fn();
  document.addEventListener('keyup', closeModal);
  showAlert('Remove this card?', undefined, buttons);
  pressKey('Escape');
  expect(closeModal).not.toHaveBeenCalled();
});
