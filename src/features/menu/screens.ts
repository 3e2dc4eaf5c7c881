import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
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

const titled = (name: keyof typeof i18n.menu.navigation) => () => ({ title: i18n.menu.navigation[name].headerTitle });

export const menuScreens = {
  overview: { screen: () => MenuScreen, options: () => ({ title: i18n.navigation.menu.title, headerShown: false }) },
  preferences: { screen: () => PreferencesScreen, options: titled('preferences') },
  settings: { screen: () => SettingsScreen, options: titled('settings') },
  languageSettings: { screen: () => LanguageScreen, options: titled('languageSettings') },
} satisfies ScreenTable;

export const onboardingScreens = {
  welcome: { screen: () => WelcomeOnboardingScreen },
  'plan-journey': { screen: () => PlanJourneyOnboardingScreen },
  'departure-times': { screen: () => DepartureTimesOnboardingScreen },
  pingel: { screen: () => PingelOnboardingScreen },
  'buy-tickets': { screen: () => BuyTicketsOnboardingScreen },
  OVPay: { screen: () => OVPayOnboardingScreen },
} satisfies ScreenTable;
