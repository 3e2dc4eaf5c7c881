import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import { element } from '../style-sheet/element.web';
import { alertStyles } from './alertStyles.web';
import type * as Phone from './showAlert';

addStyleSheet(alertStyles);

export const showAlert: typeof Phone.showAlert = (title, message, buttons = [{ text: 'OK' }], options = {}) => {
  const dialog = element('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');
  // Only the rules below close it, never the browser's own.
  dialog.setAttribute('closedby', 'none');

  const close = (andThen?: () => void) => {
    dialog.close();
    dialog.remove();
    andThen?.();
  };

  if (title) dialog.append(element('h2', title));
  if (message) dialog.append(element('p', message));
  const answers = dialog.appendChild(element('div'));
  for (const { text, style = 'default', onPress } of buttons) {
    const answer = answers.appendChild(element('button', text));
    answer.type = 'button';
    answer.className = style;
    answer.autofocus = style === 'cancel';
    answer.onclick = () => close(onPress);
  }

  dialog.onclick = (event) => {
    if (options.cancelable && event.target === dialog && isBeside(dialog, event)) close(options.onDismiss);
  };
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  // On release and no further: whatever lies under the alert listens for the same key.
  dialog.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    const cancel = buttons.find(({ style }) => style === 'cancel');
    if (cancel) close(cancel.onPress);
    else if (options.cancelable) close(options.onDismiss);
  };

  options.signal?.addEventListener('abort', () => close());

  document.body.append(dialog);
  dialog.showModal();
};

function isBeside(dialog: HTMLElement, { clientX, clientY }: MouseEvent): boolean {
  const { left, right, top, bottom } = dialog.getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
