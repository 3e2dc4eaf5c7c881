import { waitFor } from '@testing-library/react-native';
import { walk } from './harness/walk';

const targets = {
  'tickets/travel': 'travelTickets',
  'tickets/group': 'groupTickets',
  'tickets/attraction': 'attractionTickets',
  'tickets/subscription': 'subscriptionTickets',
  'tickets/mine': 'myTicketsModal',
  'map/around-me': 'mapScreen',
  menu: 'overview',
  'menu/emv-my-bearers': 'myBearers',
  'menu/pingel': 'pingelSettings',
  'menu/widgets': 'widgetsSettings',
  'menu/stopwise': 'stopwiseSettings',
  'menu/favorites': 'favoriteLocationsSettings',
  'menu/mijn-Veluno': 'mijnVeluno',
  'planner/disruptions/future': 'disruptionsScreen',
  'planner/dashboard': 'dashboardScreen',
  departures: 'departuresScreen',
};

walk('every link leads to its screen, which draws without parameters', async ({ app }) => {
  await app.open();
  const { navigationRef } = require('@/app/navigation/navigationRef');

  for (const [path, route] of Object.entries(targets)) {
    await app.followsLink(`velunoapp://${path}`);
    await waitFor(() => expect(navigationRef.getCurrentRoute().name).toBe(route));
  }
});
