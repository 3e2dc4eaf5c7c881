import type { LinkingOptions } from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { DisruptionsTabId } from '../tabIds';

/** The routes that an address can name. An initial route lies beneath the linked one, for the way back. */
export const linkPaths: NonNullable<LinkingOptions<RootRoutes>['config']> = {
  initialRouteName: 'appNavigator',
  screens: {
    appNavigator: {
      path: '',
      initialRouteName: 'planner',
      screens: {
        shop: {
          path: 'tickets',
          initialRouteName: 'travelTickets',
          screens: {
            travelTickets: 'travel',
            groupTickets: 'group',
            attractionTickets: 'attraction',
            subscriptionTickets: 'subscription',
          },
        },
        map: 'map',
        menu: {
          path: 'menu',
          initialRouteName: 'overview',
          screens: {
            myBearers: 'emv-my-bearers',
            pingelSettings: 'pingel',
            widgetsSettings: 'widgets',
            stopwiseSettings: 'stopwise',
            favoriteLocationsSettings: 'favorites',
            mijnVeluno: 'mijn-Veluno',
          },
        },
        planner: {
          path: 'planner',
          initialRouteName: 'dashboardScreen',
          screens: {
            dashboardScreen: 'dashboard',
            disruptionsScreen: {
              path: 'disruptions/:options?',
              parse: { options: readDisruptionsTab },
              stringify: { options: writeDisruptionsTab },
            },
          },
        },
        departures: 'departures',
      },
    },
    myTicketsModal: 'tickets/mine',
  },
};

function readDisruptionsTab(segment: string): { tab: DisruptionsTabId } {
  return { tab: segment === 'future' ? DisruptionsTabId.Future : DisruptionsTabId.Now };
}

function writeDisruptionsTab({ tab }: { tab: DisruptionsTabId }): string {
  return tab === DisruptionsTabId.Future ? 'future' : 'today';
}
