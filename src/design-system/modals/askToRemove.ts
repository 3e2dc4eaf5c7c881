import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';

export function askToRemove(question: string, onRemove: () => void): void {
  showAlert(question, undefined, [
    { text: i18n.generic.cancelBtn, style: 'cancel' },
    { text: i18n.generic.removeBtn, style: 'destructive', onPress: onRemove },
  ]);
}
