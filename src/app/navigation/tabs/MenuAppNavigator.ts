import { AppNavigatorAbstract, type ScreenNavigation } from '../AppNavigatorAbstract';
import { DeveloperMenuAppNavigator } from '../menu/DeveloperMenuAppNavigator';
import { MijnVelunoAppNavigator } from '../menu/MijnVelunoAppNavigator';
import { VoveVudaAppNavigator } from '../menu/VoveVudaAppNavigator';
import type { RouteRecord } from '../RouteRecords';
import { DisruptionsTabId } from '../tabIds';

export class MenuAppNavigator extends AppNavigatorAbstract {
  get menuNavigator(): ScreenNavigation {
    return this.navigation;
  }

  get mijnVeluno(): MijnVelunoAppNavigator {
    return new MijnVelunoAppNavigator(this.navigation);
  }

  get developerMenu(): DeveloperMenuAppNavigator {
    return new DeveloperMenuAppNavigator(this.navigation);
  }

  get voveVuda(): VoveVudaAppNavigator {
    return new VoveVudaAppNavigator(this.navigation);
  }

  navigateTo(): void {
    this.openTab('menu', 'overview');
  }

  popToTop(): void {
    this.navigation.popToTop();
  }

  navigateToDeveloperMenu(): void {
    this.openTab('menu', 'developer');
  }

  navigateToTravelAdvices(): void {
    this.openTab('menu', 'travelAdvices');
  }

  navigateToMyBearers(onboardingStep?: RouteRecord<'EMVOnboardingStep'>): void {
    this.openTab('menu', 'myBearers', { options: { onboardingStep } });
  }

  navigateToPreferences(): void {
    this.openTab('menu', 'preferences');
  }

  navigateToTravelPreferences(): void {
    this.openTab('menu', 'travelPreferences');
  }

  navigateToStopwiseSettings(): void {
    this.openTab('menu', 'stopwiseSettings');
  }

  navigateToPingelSettings(): void {
    this.openTab('menu', 'pingelSettings');
  }

  navigateToOVChipCardSettings(): void {
    this.openTab('menu', 'ovChipCardSettings');
  }

  navigateToFavoriteLocations(): void {
    this.openTab('menu', 'favoriteLocationsSettings', { options: { showWidgetInfo: false } });
  }

  navigateToMyRoutes(): void {
    this.openTab('menu', 'myRoutesSettings');
  }

  navigateToWidgets(): void {
    this.openTab('menu', 'widgetsSettings');
  }

  navigateToSettings(): void {
    this.openTab('menu', 'settings');
  }

  navigateToLanguages(): void {
    this.openTab('menu', 'languageSettings');
  }

  navigateToFloorPlans(): void {
    this.openTab('menu', 'floorPlans');
  }

  navigateToCustomerSupport(): void {
    this.openTab('menu', 'customerSupport');
  }

  navigateToFaq(question: RouteRecord<'FaqQuestion'>): void {
    this.openTab('menu', 'faq', { options: { question } });
  }

  navigateToDisruptions(tab = DisruptionsTabId.Now): void {
    this.openTab('menu', 'disruptionsScreen', { options: { tab } });
  }

  navigateToNews(): void {
    this.openTab('menu', 'news');
  }

  navigateToPlanner(): void {
    this.openTab('menu', 'plannerScreen');
  }

  navigateToJourneyDetails(): void {
    if (this.isInTab('menu')) this.push('journeyDetailsScreen');
    else this.openTab('planner', 'journeyDetailsScreen');
  }

  navigateToJourneyLeg(legId: string): void {
    if (this.isInTab('menu')) this.push('journeyLegScreen', { options: { legId } });
    else this.openTab('planner', 'journeyLegScreen', { options: { legId } });
  }

  /** The menu's stack holds no stops. */
  navigateToStopDetailsScreen(stopCode: string): void {
    this.openTab('planner', 'stopDetailsScreen', { options: { stopCode } });
  }

  navigateToWaitWebview(): void {
    this.openTab('menu', 'waitWebview');
  }
}
