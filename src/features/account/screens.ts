/*
 * Lists the account's screens as tables of route name, component and title, for navigators to
 * build their stacks from. MijnVelunoNavigationScreens picks one of two tables by the state of the
 * session, so the routes that exist depend on being logged in. The ovChipCardScreens table stands
 * apart and doesn't depend on the session.
 */
import type { MijnVelunoRoutes } from '@/app/navigation/routes';
import type { ScreenTable, StackTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MijnVelunoOVChipCardsScreen } from './cards/MijnVelunoOVChipCardsScreen';
import { OVChipCardSettingsScreen } from './chip-card/OVChipCardSettingsScreen';
import { MijnVelunoInvoicesScreen } from './invoices/MijnVelunoInvoicesScreen';
import { MijnVelunoLoginScreen } from './login/MijnVelunoLoginScreen';
import { MijnVelunoMenuScreen } from './menu/MijnVelunoMenuScreen';
import { MijnVelunoOrdersScreen } from './orders/MijnVelunoOrdersScreen';
import { MijnVelunoOrdersWebViewScreen } from './orders/MijnVelunoOrdersWebViewScreen';
import { MijnVelunoPersonalInformationScreen } from './personal/MijnVelunoPersonalInformationScreen';
import { MijnVelunoRegisterScreen } from './registration/MijnVelunoRegisterScreen';
import { MijnVelunoTravelCostNotificationsScreen } from './travel-costs/MijnVelunoTravelCostNotificationsScreen';
import { MijnVelunoTripsScreen } from './trips/MijnVelunoTripsScreen';

/**
 * The title is looked up when the options are asked for, not when the module loads, so it follows
 * the texts that i18n holds at that moment.
 */
const rootTitle = () => ({ title: i18n.menu.navigation.mijnVeluno.headerTitle });

/**
 * Typed by the keys of the navigation texts, so a screen without a text there fails to compile.
 * Two routes may share a text, as the orders list and its web view do.
 */
function titleOf(screen: keyof typeof i18n.mijnVeluno.navigation) {
  return () => ({ title: i18n.mijnVeluno.navigation[screen].headerTitle });
}

/**
 * The register route is left out of the type, since it belongs to the logged-out table. A new
 * route in MijnVelunoRoutes for customers goes in here.
 */
const loggedInScreens = {
  mijnVeluno: { screen: () => MijnVelunoMenuScreen, options: rootTitle },
  'mijnVeluno-ovChipCards': { screen: () => MijnVelunoOVChipCardsScreen, options: titleOf('ovChipCards') },
  'mijnVeluno-trips': { screen: () => MijnVelunoTripsScreen, options: titleOf('trips') },
  'mijnVeluno-orders': { screen: () => MijnVelunoOrdersScreen, options: titleOf('orders') },
  'mijnVeluno-ordersWebView': { screen: () => MijnVelunoOrdersWebViewScreen, options: titleOf('orders') },
  'mijnVeluno-invoices': { screen: () => MijnVelunoInvoicesScreen, options: titleOf('invoices') },
  'mijnVeluno-travelCostNotifications': {
    screen: () => MijnVelunoTravelCostNotificationsScreen,
    options: titleOf('travelCostNotifications'),
  },
  'mijnVeluno-personalInformation': {
    screen: () => MijnVelunoPersonalInformationScreen,
    options: titleOf('personalInformation'),
  },
} satisfies StackTable<Omit<MijnVelunoRoutes, 'mijnVeluno-register'>>;

const loggedOutScreens = {
  mijnVeluno: { screen: () => MijnVelunoLoginScreen, options: rootTitle },
  'mijnVeluno-register': { screen: () => MijnVelunoRegisterScreen, options: titleOf('register') },
} satisfies ScreenTable;

/** When a session ends, the customer's screens leave the stack with all that they show. */
export function MijnVelunoNavigationScreens(isLoggedIn: boolean) {
  // The name mijnVeluno is in both tables, for the menu in one and the login in the other, so code
  // that navigates to it needn't know whether there is a session.
  return isLoggedIn ? loggedInScreens : loggedOutScreens;
}

/** For the root stack and the menu's. */
export const ovChipCardScreens = {
  ovChipCardSettings: {
    screen: () => OVChipCardSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.ovChipCardSettings.headerTitle }),
  },
} satisfies ScreenTable;
