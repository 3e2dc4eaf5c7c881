import { AppNavigatorAbstract } from '../AppNavigatorAbstract';
import type { DepartureRouteOptions, LineRouteOptions } from '../lineOptions';
import { DisruptionsTabId } from '../tabIds';

export class MapAppNavigator extends AppNavigatorAbstract {
  navigateTo(): void {
    this.openTab('map', 'mapScreen');
  }

  navigateToPlanner(): void {
    this.openTab('map', 'plannerScreen');
  }

  navigateToJourneyDetails(): void {
    if (this.isInTab('map')) this.push('journeyDetailsScreen');
    else this.openTab('planner', 'journeyDetailsScreen');
  }

  navigateToJourneyLeg(legId: string): void {
    if (this.isInTab('map')) this.push('journeyLegScreen', { options: { legId } });
    else this.openTab('planner', 'journeyLegScreen', { options: { legId } });
  }

  navigateToStopDetailsScreen(stopCode: string): void {
    this.pushInTab('map', 'stopDetailsScreen', { options: { stopCode } });
  }

  navigateToLineRouteScreen(options: LineRouteOptions): void {
    this.pushInTab('map', 'lineRouteScreen', { options });
  }

  navigateToDepartureRouteScreen(options: DepartureRouteOptions): void {
    this.pushInTab('map', 'departureRouteScreen', { options });
  }

  navigateToDisruptions(tab = DisruptionsTabId.Now): void {
    this.openTab('map', 'disruptionsScreen', { options: { tab } });
  }
}
