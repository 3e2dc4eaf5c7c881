/*
 * Ties the route names of the menu and the onboarding to their screens and header options. Screens
 * and titles stand behind functions, so they are looked up on request and not while this module
 * loads. `satisfies` checks each table against the navigation types, yet keeps its exact keys for
 * whoever uses it.
 */
import type { OnboardingRoutes } from '@/app/navigation/routes';
import type { ScreenTable, StackTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { FloorPlansScreen } from './floor-plans/FloorPlansScreen';
import { NewsScreen } from './news/NewsScreen';
import {
  BuyTicketsOnboardingScreen,
  DepartureTimesOnboardingScreen,
  OVPayOnboardingScreen,
  PingelOnboardingScreen,
  PlanJourneyOnboardingScreen,
  WelcomeOnboardingScreen,
} from './onboarding/pages';
import { MenuScreen } from './overview/MenuScreen';
import { LanguageScreen } from './preferences/LanguageScreen';
import { PreferencesScreen } from './preferences/PreferencesScreen';
import { SettingsScreen } from './preferences/SettingsScreen';
import { TravelPreferencesScreen } from './preferences/TravelPreferencesScreen';
import { CustomerSupportScreen } from './support/CustomerSupportScreen';
import { FAQScreen } from './support/FAQScreen';
import { DashboardLoginCameraScreen } from './trevvo/DashboardLoginCameraScreen';
import { DashboardLoginStartScreen } from './trevvo/DashboardLoginStartScreen';
import { TrevvoSettingsScreen } from './trevvo/TrevvoSettingsScreen';

/**
 * The outer call fixes the name and the inner one reads the text: `titled('news')` looks up
 * `i18n.menu.navigation.news.headerTitle` each time the options are asked for. A title read here
 * at once would stay in the language of start-up. A name that the texts lack doesn't compile.
 */
const titled = (name: keyof typeof i18n.menu.navigation) => () => ({ title: i18n.menu.navigation[name].headerTitle });
/**
 * Does the same for Trevvo, whose texts are laid out the other way round: `headerTitle` comes
 * first and holds the names, as in `headerTitle.loginCamera`.
 */
const trevvoTitled = (name: keyof typeof i18n.voveVuda.headerTitle) => () => ({
  title: i18n.voveVuda.headerTitle[name],
});

/**
 * The keys are the route names, so renaming one affects the navigation calls and types such as
 * `RouteProp<MenuRoutes, 'faq'>`. `faq` borrows the title of customer support, and the question's
 * own title stands in the page. `overview` has a title although its header is hidden.
 */
export const menuScreens = {
  overview: { screen: () => MenuScreen, options: () => ({ title: i18n.navigation.menu.title, headerShown: false }) },
  preferences: { screen: () => PreferencesScreen, options: titled('preferences') },
  travelPreferences: { screen: () => TravelPreferencesScreen, options: titled('travelPreferences') },
  settings: { screen: () => SettingsScreen, options: titled('settings') },
  languageSettings: { screen: () => LanguageScreen, options: titled('languageSettings') },
  floorPlans: { screen: () => FloorPlansScreen, options: titled('floorPlans') },
  customerSupport: { screen: () => CustomerSupportScreen, options: titled('customerSupport') },
  faq: { screen: () => FAQScreen, options: titled('customerSupport') },
  news: { screen: () => NewsScreen, options: titled('news') },
  voveVudaTrevvoSettings: { screen: () => TrevvoSettingsScreen, options: trevvoTitled('settings') },
  voveVudaDashboardLogin: { screen: () => DashboardLoginStartScreen, options: trevvoTitled('dashboardLogin') },
  voveVudaDashboardLoginCamera: { screen: () => DashboardLoginCameraScreen, options: trevvoTitled('loginCamera') },
} satisfies ScreenTable;

/**
 * The keys are checked against `OnboardingRoutes`, so a page is added in both places. These pages
 * set no options, and so no title.
 */
export const onboardingScreens = {
  welcome: { screen: () => WelcomeOnboardingScreen },
  'plan-journey': { screen: () => PlanJourneyOnboardingScreen },
  'departure-times': { screen: () => DepartureTimesOnboardingScreen },
  pingel: { screen: () => PingelOnboardingScreen },
  'buy-tickets': { screen: () => BuyTicketsOnboardingScreen },
  OVPay: { screen: () => OVPayOnboardingScreen },
} satisfies StackTable<OnboardingRoutes>;
