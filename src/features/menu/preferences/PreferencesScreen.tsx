/*
 * Shows the preferences as one page with a heading and a single list of rows, each of which opens
 * a screen of its own. The page itself changes no preference: it only makes the rows and leaves
 * drawing them to MenuRows.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import { MenuPage } from '@/design-system/menu/MenuPage';
import { i18n } from '@/localisation/v2/i18n';
import { type MenuRow, MenuRows } from '../MenuRows';

export function PreferencesScreen() {
  return (
    <MenuPage heading={i18n.menu.preferences.heading.text}>
      <PreferencesMenu />
    </MenuPage>
  );
}

function PreferencesMenu() {
  // Every row calls the navigator from an arrow function. The method so keeps its object, and
  // nothing that MenuRows may pass to open ends up as a navigation argument.
  const { menu } = useAppNavigator();
  // The language row is the exception and takes its label from the settings texts, so a change to
  // these texts doesn't reach it.
  const texts = i18n.menu.preferences;
  // biome-ignore format: one row a line
  const rows: MenuRow[] = [
    { label: texts.travelPreferences.text, icon: Icons.heart, open: () => menu.navigateToTravelPreferences() },
    { label: texts.stopwise.text, icon: Icons.wheelchairPerson, open: () => menu.navigateToStopwiseSettings() },
    { label: texts.pingel.text, icon: Icons.bell, open: () => menu.navigateToPingelSettings() },
    { label: texts.ovChipCard.text, icon: Icons.ovCard, open: () => menu.navigateToOVChipCardSettings() },
    { label: texts.favoriteLocations.text, icon: Icons.favoriteLocation, open: () => menu.navigateToFavoriteLocations() },
    { label: texts.myRoutes.text, icon: Icons.travelRoute, open: () => menu.navigateToMyRoutes() },
    { label: texts.widgets.text, icon: Icons.filterCircles, open: () => menu.navigateToWidgets() },
    { label: i18n.menu.settings.language.text, icon: Icons.language, open: () => menu.navigateToLanguages() },
    { label: texts.settings.text, icon: Icons.gear, open: () => menu.navigateToSettings() },
  ];
  return <MenuRows rows={rows} />;
}
