/*
 * Lists the dashboard and the widget settings as screens for the navigator. Titles sit inside
 * functions, so the texts are read when the options are asked for, not at import.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { DashboardScreen } from './DashboardScreen';
import { MyWidgetsScreen } from './widget-settings/MyWidgetsScreen';

export const dashboardScreens = {
  dashboardScreen: {
    screen: () => DashboardScreen,
    options: () => ({ title: i18n.navigation.planner.title, headerShown: false }),
  },
} satisfies ScreenTable;

export const widgetSettingsScreens = {
  widgetsSettings: {
    screen: () => MyWidgetsScreen,
    options: () => ({ title: i18n.menu.navigation.widgetsSettings.headerTitle }),
  },
} satisfies ScreenTable;
