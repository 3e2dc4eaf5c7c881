import { AppNavigatorAbstract } from '../AppNavigatorAbstract';

export class MijnVelunoAppNavigator extends AppNavigatorAbstract {
  navigateTo(): void {
    this.openTab('menu', 'mijnVeluno');
  }

  navigateToInvoices(): void {
    this.openTab('menu', 'mijnVeluno-invoices');
  }

  navigateToOrders(): void {
    this.openTab('menu', 'mijnVeluno-orders');
  }

  navigateToOrdersWebView(): void {
    this.openTab('menu', 'mijnVeluno-ordersWebView');
  }

  navigateToOvChipcards(): void {
    this.openTab('menu', 'mijnVeluno-ovChipCards');
  }

  navigateToPersonalInformation(): void {
    this.openTab('menu', 'mijnVeluno-personalInformation');
  }

  navigateToRegister(): void {
    this.openTab('menu', 'mijnVeluno-register');
  }

  navigateToTravelCostNotifications(): void {
    this.openTab('menu', 'mijnVeluno-travelCostNotifications');
  }

  navigateToTrips(): void {
    this.openTab('menu', 'mijnVeluno-trips');
  }
}
