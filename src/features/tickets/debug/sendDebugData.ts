/*
 * Hands the debug text to the mail app or the clipboard and tells the traveller how that went.
 * Mailing asks for confirmation before it goes on without a description, whereas copying goes
 * ahead and adds the warning afterwards.
 */
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { copyText } from '@/platform/clipboard/copyText';
import { composeMail } from '@/platform/mail/composeMail';

/** Without a description of the problem the traveller is first asked to think again. */
export function mailDebugData(data: string, hasDescription: boolean): void {
  const { title, message, cancel, continue: goOn } = i18n.components.tickets.allTickets.mailAlert;
  if (hasDescription) {
    openEmail(data);
    return;
  }
  showAlert(title, message, [
    { text: cancel, style: 'cancel' },
    { text: goOn, style: 'default', onPress: () => openEmail(data) },
  ]);
}

/**
 * If no mail can be composed, the alert gives the address, so that the traveller can write from
 * elsewhere.
 */
function openEmail(data: string): void {
  const { subject, body } = i18n.components.tickets.allTicketsFeedback.mail;
  const { to, errorMessage, pleaseMailTo } = i18n.screens.customerSupport.feedback.mail;
  composeMail({ to, subject, body: `${body}\n\n${data}` }).catch(() =>
    showAlert(errorMessage, `${pleaseMailTo}\n${to}`),
  );
}

/**
 * The alert confirms the copy, so it stays away when copyText reports no success.
 */
export async function copyDebugData(data: string, hasDescription: boolean): Promise<void> {
  const { title, message, emptyFieldWarning } = i18n.components.tickets.allTickets.copied;
  if (await copyText(data)) showAlert(title, hasDescription ? message : `${message}\n\n${emptyFieldWarning}`);
}
