import { composeAsync } from 'expo-mail-composer';

interface Mail {
  to: string;
  subject: string;
  /** Plain text. */
  body: string;
}

/** Opens a new mail for the traveller to send. Rejects on a phone that has no mail app or account. */
export async function composeMail({ to, subject, body }: Mail): Promise<void> {
  await composeAsync({ recipients: [to], subject, body, isHtml: false });
}
