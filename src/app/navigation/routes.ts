import type { NavigatorScreenParams } from '@react-navigation/native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import type { DepartureRouteOptions, LineRouteOptions } from './lineOptions';
import type {
  LocationPickerOptions,
  MaasPickupLocationPickerOptions,
  TravelLocationPickerOptions,
} from './pickers/pickerOptions';
import type { RouteRecord } from './RouteRecords';
import type { DisruptionsTabId, FerryTabId } from './tabIds';

// Every route of the app with its parameters, by the navigator that holds it. Its screen stands in the
// `screens.ts` of its feature.

type With<Options> = { options: Options };
type Picker<Options> = { eventId: string; options: Options };

/** The routes of all stacks together; a name has the same parameters wherever it stands. */
export type StackRoutes = RootRoutes &
  OnboardingRoutes &
  PlannerRoutes &
  DeparturesRoutes &
  MapRoutes &
  ShopRoutes &
  MenuRoutes;

export type RootRoutes = {
  appNavigator: NavigatorScreenParams<TabRoutes> | undefined;
  locationRequiredPrompt: undefined;
  locationPickerModal: Picker<LocationPickerOptions>;
  travelLocationPickerModal: Picker<TravelLocationPickerOptions>;
  firstLastMilePickerModal: Picker<RouteRecord<'FirstLastMilePickerOptions'>>;
  maasPickupLocationPickerModal: Picker<MaasPickupLocationPickerOptions>;
  editFavoritePickerLocationModal: With<
    | { mode: 'add'; location: JourneyAdviceLocation }
    | { mode: 'edit'; location: RouteRecord<'FavoriteJourneyAdviceLocation'> }
  >;
  editMyRouteModal: With<{ mode: 'add' } | { mode: 'edit'; previousRoute: RouteRecord<'MyRoute'> }>;
  swipePlannerLocationPickerModal: With<{ poiIndex: number }>;
  addSwipePlannerLocationModal: With<{ location: RouteRecord<'PlanJourneyLocation'> }>;
  infoModal: With<{ title: string; content: string }>;
  accessibilityInfoModal: With<{ type: RouteRecord<'AccessibilityInfoType'> }>;
  quayAccessibilityModal: With<{ quay: RouteRecord<'Quay'> }>;
  emvMissedCkiCkoTripsModal: With<{ xBot: string }>;
  emvDebtTripsModal: With<{ xBot: string; bearerName: string }>;
  shoppingCartModal: undefined;
  myTicketsModal: With<{ isOpenActivatedTicket: boolean }> | undefined;
  multiTicketingModal: With<{ product: RouteRecord<'MultiTicketingProduct'> }>;
  maasFaresModal: With<{ maasLocation: RouteRecord<'MaasLocation'> }>;
  selectFerryModal: With<{ tabId: FerryTabId }>;
} & TravellerSettingsRoutes;

/** In the root stack and in the menu's: the screen opens in the nearest of the two. */
type TravellerSettingsRoutes = {
  ovChipCardSettings: undefined;
  favoriteLocationsSettings: With<{ showWidgetInfo: boolean }> | undefined;
  myRoutesSettings: undefined;
};

export type TabRoutes = {
  onboarding: NavigatorScreenParams<OnboardingRoutes> | undefined;
  planner: NavigatorScreenParams<PlannerRoutes> | undefined;
  departures: NavigatorScreenParams<DeparturesRoutes> | undefined;
  map: NavigatorScreenParams<MapRoutes> | undefined;
  shop: NavigatorScreenParams<ShopRoutes> | undefined;
  menu: NavigatorScreenParams<MenuRoutes> | undefined;
};

export type OnboardingRoutes = {
  welcome: undefined;
  'plan-journey': undefined;
  'departure-times': undefined;
  pingel: undefined;
  'buy-tickets': undefined;
  OVPay: undefined;
};

type JourneyRoutes = {
  plannerScreen: undefined;
  journeyDetailsScreen: undefined;
  journeyLegScreen: With<{ legId: string }>;
};

type StopRoutes = {
  stopDetailsScreen: With<{ stopCode: string }>;
  lineRouteScreen: With<LineRouteOptions>;
  departureRouteScreen: With<DepartureRouteOptions>;
};

type DisruptionsRoutes = {
  disruptionsScreen: With<{ tab: DisruptionsTabId }> | undefined;
  disruptionsFiltersModal: undefined;
  disruptionsDetails: With<{ disruptionKey: string }>;
};

/** What a screen can push on the stack that it stands in, whichever tab that is. */
export type SharedRoutes = JourneyRoutes & StopRoutes & DisruptionsRoutes;

export type PlannerRoutes = {
  dashboardScreen: undefined;
  travelOptionsModal: undefined;
  locationEventScreen: With<{ backgroundColor: string | undefined }>;
} & SharedRoutes;

export type DeparturesRoutes = { departuresScreen: undefined } & StopRoutes & DisruptionsRoutes;

export type MapRoutes = { mapScreen: undefined } & SharedRoutes;

export type ShopRoutes = {
  travelTickets: undefined;
  groupTickets: undefined;
  attractionTickets: undefined;
  subscriptionTickets: undefined;
};

export type MenuRoutes = {
  overview: undefined;
  developer: undefined;
  travelAdvices: undefined;
  myBearers: With<{ onboardingStep: RouteRecord<'EMVOnboardingStep'> | undefined }> | undefined;
  preferences: undefined;
  travelPreferences: undefined;
  stopwiseSettings: undefined;
  pingelSettings: undefined;
  widgetsSettings: undefined;
  settings: undefined;
  languageSettings: undefined;
  floorPlans: undefined;
  customerSupport: undefined;
  faq: With<{ question: RouteRecord<'FaqQuestion'> }>;
  news: undefined;
  waitWebview: undefined;
  voveVudaTrevvoSettings: undefined;
  voveVudaDashboardLogin: undefined;
  voveVudaDashboardLoginCamera: undefined;
} & TravellerSettingsRoutes &
  JourneyRoutes &
  DisruptionsRoutes &
  MijnVelunoRoutes &
  DeveloperRoutes;

export type MijnVelunoRoutes = {
  mijnVeluno: undefined;
  'mijnVeluno-ovChipCards': undefined;
  'mijnVeluno-trips': undefined;
  'mijnVeluno-orders': undefined;
  'mijnVeluno-ordersWebView': undefined;
  'mijnVeluno-invoices': undefined;
  'mijnVeluno-travelCostNotifications': undefined;
  'mijnVeluno-personalInformation': undefined;
  'mijnVeluno-register': undefined;
};

type DeveloperRoutes = {
  debugInfo: undefined;
  testScreens: undefined;
  testNotifications: undefined;
  testClearData: undefined;
  testOther: undefined;
  testButtons: undefined;
  testIcons: undefined;
  testTypography: undefined;
  testMarkdown: undefined;
  testBottomSheet: undefined;
  testVoveVuda: undefined;
  testQueryCache: undefined;
  testBarcode: undefined;
  testTiledMarkers: undefined;
};
