import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { AppNavigatorAbstract } from './AppNavigatorAbstract';
import type { DepartureRouteOptions, LineRouteOptions } from './lineOptions';
import { FirstLastMileAppNavigator } from './pickers/FirstLastMileAppNavigator';
import { LocationPickerAppNavigator } from './pickers/LocationPickerAppNavigator';
import { MaasPickupLocationPickerAppNavigator } from './pickers/MaasPickupLocationPickerAppNavigator';
import type { RouteRecord } from './RouteRecords';
import { DisruptionsTabId, FerryTabId } from './tabIds';
import { DeparturesAppNavigator } from './tabs/DeparturesAppNavigator';
import { MapAppNavigator } from './tabs/MapAppNavigator';
import { MenuAppNavigator } from './tabs/MenuAppNavigator';
import { OnboardingAppNavigator } from './tabs/OnboardingAppNavigator';
import { PlannerAppNavigator } from './tabs/PlannerAppNavigator';
import { ShopAppNavigator } from './tabs/ShopAppNavigator';

const tabNavigators = {
  onboarding: OnboardingAppNavigator,
  planner: PlannerAppNavigator,
  departures: DeparturesAppNavigator,
  map: MapAppNavigator,
  shop: ShopAppNavigator,
  menu: MenuAppNavigator,
};

type TabNavigator = InstanceType<(typeof tabNavigators)[keyof typeof tabNavigators]>;

/** The planner's facade offers everything that any of the tabs does. */
type TabOperation =
  | 'navigateToPlanner'
  | 'navigateToJourneyDetails'
  | 'navigateToJourneyLeg'
  | 'navigateToStopDetailsScreen'
  | 'navigateToLineRouteScreen'
  | 'navigateToDepartureRouteScreen'
  | 'navigateToDisruptions';

/** What a screen can ask for, in the traveller's terms. Screens never name routes themselves. */
export class AppNavigator extends AppNavigatorAbstract {
  get planner(): PlannerAppNavigator {
    return new PlannerAppNavigator(this.navigation, this.routeKey);
  }

  get departures(): DeparturesAppNavigator {
    return new DeparturesAppNavigator(this.navigation, this.routeKey);
  }

  get map(): MapAppNavigator {
    return new MapAppNavigator(this.navigation, this.routeKey);
  }

  get shop(): ShopAppNavigator {
    return new ShopAppNavigator(this.navigation);
  }

  get menu(): MenuAppNavigator {
    return new MenuAppNavigator(this.navigation, this.routeKey);
  }

  get onboarding(): OnboardingAppNavigator {
    return new OnboardingAppNavigator(this.navigation);
  }

  get locationPicker(): LocationPickerAppNavigator {
    return new LocationPickerAppNavigator(this.navigation, this.routeKey);
  }

  get firstLastMilePicker(): FirstLastMileAppNavigator {
    return new FirstLastMileAppNavigator(this.navigation, this.routeKey);
  }

  get maasPickupLocationPicker(): MaasPickupLocationPickerAppNavigator {
    return new MaasPickupLocationPickerAppNavigator(this.navigation, this.routeKey);
  }

  /** The facade of the tab in front. */
  getCurrentNavigator(): TabNavigator | undefined {
    const tab = this.tabInFront ?? '';
    if (Object.hasOwn(tabNavigators, tab)) return this[tab as keyof typeof tabNavigators];
    console.warn('Unknown routeName: ', this.routeNames);
    return undefined;
  }

  showLocationRequiredPrompt(): void {
    this.open('locationRequiredPrompt');
  }

  showInfo(title: string, content: string): void {
    this.open('infoModal', { options: { title, content } });
  }

  showAddFavoriteLocation(location: JourneyAdviceLocation): void {
    this.open('editFavoritePickerLocationModal', { options: { location, mode: 'add' } });
  }

  showEditFavoriteLocation(location: RouteRecord<'FavoriteJourneyAdviceLocation'>): void {
    this.open('editFavoritePickerLocationModal', { options: { location, mode: 'edit' } });
  }

  showAddMyRoute(): void {
    this.open('editMyRouteModal', { options: { mode: 'add' } });
  }

  showEditMyRoute(previousRoute: RouteRecord<'MyRoute'>): void {
    this.open('editMyRouteModal', { options: { previousRoute, mode: 'edit' } });
  }

  showSwipePlannerLocationPickerModal(poiIndex: number): void {
    this.open('swipePlannerLocationPickerModal', { options: { poiIndex } });
  }

  showAddSwipePlannerLocation(location: RouteRecord<'PlanJourneyLocation'>): void {
    this.open('addSwipePlannerLocationModal', { options: { location } });
  }

  showAccessibilityInfo(type: RouteRecord<'AccessibilityInfoType'>): void {
    this.open('accessibilityInfoModal', { options: { type } });
  }

  showAccessibilityModal(quay: RouteRecord<'Quay'>): void {
    this.open('quayAccessibilityModal', { options: { quay } });
  }

  showEmvMissedCkiCkoTripsModal(xBot: string): void {
    this.open('emvMissedCkiCkoTripsModal', { options: { xBot } });
  }

  showEmvDebtTripsModal(xBot: string, bearerName: string): void {
    this.open('emvDebtTripsModal', { options: { xBot, bearerName } });
  }

  showShoppingCart(): void {
    this.open('shoppingCartModal');
  }

  showMyTickets(): void {
    this.open('myTicketsModal');
  }

  showMyTicketsAndShowActivatedTicket(): void {
    this.open('myTicketsModal', { options: { isOpenActivatedTicket: true } });
  }

  showMultiTicketingModal(product: RouteRecord<'MultiTicketingProduct'>): void {
    this.open('multiTicketingModal', { options: { product } });
  }

  showMaasFaresModal(maasLocation: RouteRecord<'MaasLocation'>): void {
    this.open('maasFaresModal', { options: { maasLocation } });
  }

  navigateToOVChipCardSettings(): void {
    this.open('ovChipCardSettings');
  }

  navigateToFavoriteLocations(showWidgetInfo = false): void {
    this.open('favoriteLocationsSettings', { options: { showWidgetInfo } });
  }

  navigateToMyRoutes(): void {
    this.open('myRoutesSettings');
  }

  showSelectFerryModal(tabId = FerryTabId.Stop): void {
    this.open('selectFerryModal', { options: { tabId } });
  }

  navigateToPlanner(): void {
    this.askTab('navigateToPlanner');
  }

  navigateToJourneyDetails(): void {
    this.askTab('navigateToJourneyDetails');
  }

  navigateToJourneyLeg(legId: string): void {
    this.askTab('navigateToJourneyLeg', legId);
  }

  navigateToStopDetailsScreen(stopCode: string): void {
    this.askTab('navigateToStopDetailsScreen', stopCode);
  }

  navigateToLineRouteScreen(options: LineRouteOptions): void {
    this.askTab('navigateToLineRouteScreen', options);
  }

  navigateToDepartureRouteScreen(options: DepartureRouteOptions): void {
    this.askTab('navigateToDepartureRouteScreen', options);
  }

  navigateToDisruptions(tab = DisruptionsTabId.Now): void {
    this.askTab('navigateToDisruptions', tab);
  }

  /** For the list of disruptions, whose stack holds its filters too. */
  showDisruptionsFilters(): void {
    this.push('disruptionsFiltersModal');
  }

  /** For the list of disruptions, whose stack holds their details too. */
  navigateToDisruptionsDetails(disruptionKey: string): void {
    this.push('disruptionsDetails', { options: { disruptionKey } });
  }

  /** Leaves it to the tab in front, so that each tab keeps its own history. Not every tab can open everything. */
  private askTab<Name extends TabOperation>(operation: Name, ...values: Parameters<PlannerAppNavigator[Name]>): void {
    const tab = this.getCurrentNavigator() as Partial<PlannerAppNavigator> | undefined;
    const open = tab?.[operation] as ((...values: unknown[]) => void) | undefined;
    if (open) open.apply(tab, values);
    else console.error(`Invalid navigation structure, ${nameOf(operation)} from ${tab?.constructor.name ?? ''}`);
  }
}

function nameOf(operation: TabOperation): string {
  return operation === 'navigateToDepartureRouteScreen' ? 'navigateToDepartureRoute' : operation;
}
