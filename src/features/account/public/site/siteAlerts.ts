/*
 * Shows the account site's two failure messages, looking the texts up at each call so that they
 * follow the current language.
 */
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';

export function showLoggedOutAlert(): void {
  const { title, message } = i18n.screens.mijnVeluno.orderswebview.loggedout;
  showAlert(title, message);
}

export function showSiteErrorAlert(): void {
  const { title, message } = i18n.screens.mijnVeluno.orderswebview.error;
  showAlert(title, message);
}
