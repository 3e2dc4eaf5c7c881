import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';

/** An alert with one thing that the traveller can do about it, or leave. */
export function offerAction(title: string, message: string, action: { text: string; onPress: () => void }): void {
  showAlert(title, message, [{ text: i18n.general.close, style: 'cancel' }, action]);
}
