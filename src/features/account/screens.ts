import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { OVChipCardSettingsScreen } from './chip-card/OVChipCardSettingsScreen';

/** For the root stack and the menu's. */
export const ovChipCardScreens = {
  ovChipCardSettings: {
    screen: () => OVChipCardSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.ovChipCardSettings.headerTitle }),
  },
} satisfies ScreenTable;
