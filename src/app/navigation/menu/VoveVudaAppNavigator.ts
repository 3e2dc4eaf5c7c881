import { AppNavigatorAbstract } from '../AppNavigatorAbstract';

export class VoveVudaAppNavigator extends AppNavigatorAbstract {
  navigateToTrevvoSettings(): void {
    this.openTab('menu', 'voveVudaTrevvoSettings');
  }

  navigateToDashboardLogin(): void {
    this.openTab('menu', 'voveVudaDashboardLogin');
  }

  navigateToDashboardLoginCamera(): void {
    this.openTab('menu', 'voveVudaDashboardLoginCamera');
  }
}
