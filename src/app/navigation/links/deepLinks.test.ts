import { currentParams, from, shown, startTree } from '../testTree';
import { deepLinks } from './deepLinks';

const links = {
  '': 'appNavigator > planner > dashboardScreen',
  'tickets/buy/': 'appNavigator > shop > travelTickets',
  'tickets/veluno-flex': 'appNavigator > shop > travelTickets, subscriptionTickets',
  'menu/multiTicketingVenueList': 'appNavigator > shop > travelTickets, attractionTickets',
  'tickets/mine': 'appNavigator, myTicketsModal',
  mijnVeluno: 'appNavigator > menu > overview, mijnVeluno',
  'menu/stopwise-settings': 'appNavigator > menu > overview, stopwiseSettings',
  disruptions: 'appNavigator > planner > dashboardScreen, disruptionsScreen',
  'departures/realtime-departures': 'appNavigator > departures > departuresScreen',
  'map/around-me': 'appNavigator > map > mapScreen',
  'Tickets/buy': 'appNavigator > planner > dashboardScreen',
  'menu?screen=stopwiseSettings': 'appNavigator > menu > overview',
  'planner/disruptions/%E0%A4%A': 'appNavigator > planner > dashboardScreen',
};

test.each(Object.entries(links))(
  '"%s" opens the same screen at the start and in the running app',
  async (path, screen) => {
    await startTree(`velunoapp://${path}`);
    expect(shown()).toBe(screen);

    const { openLink } = await startTree();
    await openLink(`velunoapp://${path}`);
    expect(shown()).toBe(screen);
  },
);

test('a link chooses the tab of the disruptions', async () => {
  const { openLink } = await startTree('velunoapp://disruptions/future');
  expect(currentParams()).toEqual({ options: { tab: 1 } });

  await openLink('velunoapp://planner/disruptions/anything');
  expect(currentParams()).toEqual({ options: { tab: 0 } });
});

test('an address holds the parameters that its path names, and no others', () => {
  const list = { name: 'disruptionsScreen', params: { options: { tab: 1 }, openerTab: 'map' } };
  const planner = { name: 'planner', state: { routes: [list] } };
  const state = { routes: [{ name: 'appNavigator', state: { routes: [planner] } }] };
  expect(deepLinks.getPathFromState!(state)).toBe('/planner/disruptions/future');
});

test('a link into the running app closes what lies over the tabs, and leaves the map as it was', async () => {
  const { openLink } = await startTree('velunoapp://map');
  await from('map/mapScreen', (app) => app.navigateToStopDetailsScreen('31000001'));
  await openLink('velunoapp://tickets/mine');
  expect(shown()).toBe('appNavigator, myTicketsModal');

  await openLink('velunoapp://map/around-me');
  expect(shown()).toBe('appNavigator > map > mapScreen, stopDetailsScreen');
});
