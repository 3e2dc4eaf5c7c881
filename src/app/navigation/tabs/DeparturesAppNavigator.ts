import { AppNavigatorAbstract } from '../AppNavigatorAbstract';
import type { DepartureRouteOptions, LineRouteOptions } from '../lineOptions';
import { DisruptionsTabId } from '../tabIds';

export class DeparturesAppNavigator extends AppNavigatorAbstract {
  navigateTo(): void {
    this.openTab('departures');
  }

  navigateToStopDetailsScreen(stopCode: string): void {
    this.pushInTab('departures', 'stopDetailsScreen', { options: { stopCode } });
  }

  navigateToLineRouteScreen(options: LineRouteOptions): void {
    this.pushInTab('departures', 'lineRouteScreen', { options });
  }

  navigateToDepartureRouteScreen(options: DepartureRouteOptions): void {
    this.pushInTab('departures', 'departureRouteScreen', { options });
  }

  navigateToDisruptions(tab = DisruptionsTabId.Now): void {
    this.openTab('departures', 'disruptionsScreen', { options: { tab } });
  }
}
