import { AppNavigatorAbstract } from '../AppNavigatorAbstract';
import type { ShopRoutes } from '../routes';

export class ShopAppNavigator extends AppNavigatorAbstract {
  navigateTo(screen: keyof ShopRoutes = 'travelTickets'): void {
    this.openTab('shop', screen);
  }
}
