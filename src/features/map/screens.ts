import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MapScreen } from './MapScreen';

export const mapScreens = {
  mapScreen: { screen: () => MapScreen, options: () => ({ title: i18n.navigation.map.title }) },
} satisfies ScreenTable;
