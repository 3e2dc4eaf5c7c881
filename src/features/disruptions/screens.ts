import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { PingelSettingsScreen } from './route-alerts/PingelSettingsScreen';

export const routeAlertScreens = {
  pingelSettings: {
    screen: () => PingelSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.pingelSettings.headerTitle }),
  },
} satisfies ScreenTable;
