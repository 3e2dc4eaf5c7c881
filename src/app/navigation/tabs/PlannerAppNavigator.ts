import { AppNavigatorAbstract } from '../AppNavigatorAbstract';
import type { DepartureRouteOptions, LineRouteOptions } from '../lineOptions';
import { DisruptionsTabId } from '../tabIds';

export class PlannerAppNavigator extends AppNavigatorAbstract {
  navigateTo(): void {
    this.openTab('planner');
  }

  navigateToDashboard(): void {
    this.openTab('planner', 'dashboardScreen');
  }

  navigateToPlanner(): void {
    this.openTab('planner', 'plannerScreen');
  }

  navigateToJourneyDetails(): void {
    this.pushInTab('planner', 'journeyDetailsScreen');
  }

  navigateToJourneyLeg(legId: string): void {
    this.pushInTab('planner', 'journeyLegScreen', { options: { legId } });
  }

  navigateToStopDetailsScreen(stopCode: string): void {
    this.pushInTab('planner', 'stopDetailsScreen', { options: { stopCode } });
  }

  navigateToDepartureRouteScreen(options: DepartureRouteOptions): void {
    this.pushInTab('planner', 'departureRouteScreen', { options });
  }

  navigateToLineRouteScreen(options: LineRouteOptions): void {
    this.pushInTab('planner', 'lineRouteScreen', { options });
  }

  navigateToDisruptions(tab = DisruptionsTabId.Now): void {
    this.openTab('planner', 'disruptionsScreen', { options: { tab } });
  }

  showTravelOptionsModal(): void {
    this.openTab('planner', 'travelOptionsModal');
  }

  navigateToLocationEventScreen(backgroundColor?: string): void {
    this.openTab('planner', 'locationEventScreen', { options: { backgroundColor } });
  }
}
