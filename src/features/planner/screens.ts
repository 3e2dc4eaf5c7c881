/*
 * Lists the planner's screens by route name, in separate tables for the navigators that show them.
 * An entry gives its component and its options through functions, so neither is read while the
 * tables are built. The `satisfies` checks keep the exact route names in the type of each table.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { EditFavoritePickerLocationModal } from './favorites/EditFavoritePickerLocationModal';
import { FavoriteLocationsScreen } from './favorites/FavoriteLocationsScreen';
import { PlannerScreen } from './journeys/PlannerScreen';
import { EditMyRouteModal } from './my-routes/EditMyRouteModal';
import { MyRoutesScreen } from './my-routes/MyRoutesScreen';
import { TravelOptionsModal } from './options/TravelOptionsModal';
import { LocationPickerModal } from './pickers/LocationPickerModal';
import { TravelLocationPickerModal } from './pickers/TravelLocationPickerModal';
import { LocationPromptModal } from './prompt/LocationPromptModal';
import { travelPlannerHeaderRight } from './public/planning/travelPlannerHeaderRight';

export const journeyListScreens = {
  plannerScreen: {
    screen: () => PlannerScreen,
    // The title is looked up when the options are asked for, so it is in the language set at that
    // moment.
    options: () => ({ title: i18n.planner.journeyList.headerTitle, headerRight: travelPlannerHeaderRight }),
  },
} satisfies ScreenTable;

export const travelOptionsScreens = {
  travelOptionsModal: { screen: () => TravelOptionsModal, options: () => ({ title: i18n.planner.options.title }) },
} satisfies ScreenTable;

/**
 * Shared by the settings screen and the modal that edits one of its entries, so that both have the
 * same title. It is passed on uncalled, which leaves the text to be read later.
 */
const favoritesTitle = () => ({ title: i18n.menu.navigation.favoriteLocationsSettings.headerTitle });
const routesTitle = () => ({ title: i18n.menu.navigation.myRoutesSettings.headerTitle });

/** In the root stack and in the menu's. */
export const keptPlacesScreens = {
  favoriteLocationsSettings: { screen: () => FavoriteLocationsScreen, options: favoritesTitle },
  myRoutesSettings: { screen: () => MyRoutesScreen, options: routesTitle },
} satisfies ScreenTable;

/**
 * The two location pickers hide the navigator's header, so they have no title here. The other
 * modals do have one.
 */
export const plannerModals = {
  editFavoritePickerLocationModal: { screen: () => EditFavoritePickerLocationModal, options: favoritesTitle },
  editMyRouteModal: { screen: () => EditMyRouteModal, options: routesTitle },
  locationRequiredPrompt: {
    screen: () => LocationPromptModal,
    options: () => ({ title: i18n.navigation.modals.locationRequiredPrompt.title }),
  },
  locationPickerModal: { screen: () => LocationPickerModal, options: () => ({ headerShown: false }) },
  travelLocationPickerModal: { screen: () => TravelLocationPickerModal, options: () => ({ headerShown: false }) },
} satisfies ScreenTable;
