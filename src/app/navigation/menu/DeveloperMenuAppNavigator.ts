import { AppNavigatorAbstract } from '../AppNavigatorAbstract';

export class DeveloperMenuAppNavigator extends AppNavigatorAbstract {
  navigateToDebugInfo(): void {
    this.openTab('menu', 'debugInfo');
  }

  navigateToTestScreens(): void {
    this.openTab('menu', 'testScreens');
  }

  navigateToTestNotificationsScreen(): void {
    this.openTab('menu', 'testNotifications');
  }

  navigateToClearData(): void {
    this.openTab('menu', 'testClearData');
  }

  navigateToTestOther(): void {
    this.openTab('menu', 'testOther');
  }

  navigateToTestButtons(): void {
    this.openTab('menu', 'testButtons');
  }

  navigateToTestIcons(): void {
    this.openTab('menu', 'testIcons');
  }

  navigateToTestTypography(): void {
    this.openTab('menu', 'testTypography');
  }

  navigateToTestMarkdown(): void {
    this.openTab('menu', 'testMarkdown');
  }

  navigateToTestBottomSheet(): void {
    this.openTab('menu', 'testBottomSheet');
  }

  navigateToTestVoveVuda(): void {
    this.openTab('menu', 'testVoveVuda');
  }

  navigateToTestQueryCache(): void {
    this.openTab('menu', 'testQueryCache');
  }

  navigateToTestBarcode(): void {
    this.openTab('menu', 'testBarcode');
  }

  navigateToTestTiledMarkers(): void {
    this.openTab('menu', 'testTiledMarkers');
  }
}
