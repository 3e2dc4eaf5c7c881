/*
 * Lists the permissions that are managed outside the app, for location and notifications. Both
 * rows do the same and open the app's page in the system settings.
 */
import { Icons } from '@/design-system/icons/Icons';
import { MenuPage } from '@/design-system/menu/MenuPage';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { openAppSettings } from '@/platform/app-settings/openAppSettings';
import { type MenuRow, MenuRows } from '../MenuRows';

export function SettingsScreen() {
  const texts = i18n.menu.settings;
  const rows: MenuRow[] = [
    { label: texts.location.text, icon: Icons.locationArrow, open: openSystemSettings },
    { label: texts.pushNotifications.text, icon: Icons.bell, open: openSystemSettings },
  ];
  return (
    <MenuPage heading={texts.heading.text}>
      <MenuRows rows={rows} />
    </MenuPage>
  );
}

async function openSystemSettings(): Promise<void> {
  // A false result means that no settings were opened, as in a browser, so an alert tells the user
  // instead of leaving the press without effect.
  if (!(await openAppSettings())) showAlert(i18n.menu.settings.heading.text, i18n.menu.settings.inBrowser);
}
