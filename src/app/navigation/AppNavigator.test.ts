import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { AppNavigator } from './AppNavigator';
import { dispatchNavigationWhenAvailable, navigationRef } from './navigationRef';
import { beforeRemovalOf, currentParams, from, shown, startTree } from './testTree';

const stop = (app: AppNavigator) => app.navigateToStopDetailsScreen('31000001');

test.each<[place: string, ask: (app: AppNavigator) => void, shown: string]>([
  ['departures/departuresScreen', stop, 'appNavigator > departures > departuresScreen, stopDetailsScreen'],
  ['map/mapScreen', stop, 'appNavigator > map > mapScreen, stopDetailsScreen'],
  ['menu/overview', stop, 'appNavigator > planner > dashboardScreen, stopDetailsScreen'],
  ['map/mapScreen', (app) => app.navigateToJourneyDetails(), 'appNavigator > map > mapScreen, journeyDetailsScreen'],
  [
    'shop/travelTickets',
    (app) => app.map.navigateToJourneyDetails(),
    'appNavigator > planner > dashboardScreen, journeyDetailsScreen',
  ],
  [
    'planner/dashboardScreen',
    (app) => app.shop.navigateTo('groupTickets'),
    'appNavigator > shop > travelTickets, groupTickets',
  ],
  [
    'menu/overview',
    (app) => app.navigateToFavoriteLocations(),
    'appNavigator > menu > overview, favoriteLocationsSettings',
  ],
  ['map/mapScreen', (app) => app.navigateToFavoriteLocations(), 'appNavigator, favoriteLocationsSettings'],
  // Screens that the app doesn't have (yet)
  ['menu/overview', (app) => app.showShoppingCart(), 'appNavigator > menu > overview'],
  ['map/mapScreen', (app) => app.menu.navigateToSettings(), 'appNavigator > menu > overview'],
])('from %s, case %#', async (place, ask, screen) => {
  jest.spyOn(console, 'error').mockImplementation();
  await startTree(`velunoapp://${place.split('/')[0]!.replace('shop', 'tickets')}`);
  await from(place, ask);
  expect(shown()).toBe(screen);
});

test('each tab keeps a history of its own, also with the same stop twice', async () => {
  await startTree('velunoapp://departures');
  await from('departures/departuresScreen', stop);
  await from('departures/stopDetailsScreen', stop);
  await from('departures/stopDetailsScreen', (app) => app.planner.navigateTo());
  await from('planner/dashboardScreen', (app) => app.departures.navigateTo());
  expect(shown()).toBe('appNavigator > departures > departuresScreen, stopDetailsScreen, stopDetailsScreen');
});

describe('back from what another tab has opened leads to that tab', () => {
  const back = () => act(async () => navigationRef.goBack());

  test('step by step', async () => {
    await startTree('velunoapp://map');
    await from('map/mapScreen', (app) => app.navigateToJourneyDetails());
    await from('map/journeyDetailsScreen', (app) => app.menu.navigateToStopwiseSettings());
    await from('menu/stopwiseSettings', stop);
    await from('planner/stopDetailsScreen', stop);
    expect(shown()).toBe('appNavigator > planner > dashboardScreen, stopDetailsScreen, stopDetailsScreen');

    await back();
    await back();
    expect(shown()).toBe('appNavigator > menu > overview, stopwiseSettings');
    await back();
    expect(shown()).toBe('appNavigator > map > mapScreen, journeyDetailsScreen');
    await back();
    expect(shown()).toBe('appNavigator > map > mapScreen');
  });

  test('also after a way on and back within the tab', async () => {
    await startTree('velunoapp://map');
    await from('map/mapScreen', (app) => app.menu.mijnVeluno.navigateTo());
    await from('menu/mijnVeluno', (app) => app.menu.navigateToStopwiseSettings());
    await from('menu/stopwiseSettings', (app) => app.menu.mijnVeluno.navigateTo());
    expect(shown()).toBe('appNavigator > menu > overview, mijnVeluno');
    await back();
    expect(shown()).toBe('appNavigator > map > mapScreen');
  });
});

test('a double tap opens one screen', async () => {
  await startTree('velunoapp://map');
  await from('map/mapScreen', (app) => app.navigateToJourneyDetails());
  await from('map/mapScreen', (app) => app.navigateToJourneyDetails());
  expect(shown()).toBe('appNavigator > map > mapScreen, journeyDetailsScreen');
});

test('a tab that can’t serve an intent says so and stays', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  await startTree('velunoapp://tickets');
  await from('shop/travelTickets', stop);
  expect(error).toHaveBeenCalledWith('Invalid navigation structure, navigateToStopDetailsScreen from ShopAppNavigator');
  expect(shown()).toBe('appNavigator > shop > travelTickets');
});

describe('a picker', () => {
  const settled = jest.fn();
  const pick = (app: AppNavigator) =>
    app.locationPicker.pickLocation({ includeFavorites: true }).then(
      (location) => settled('picked', location),
      () => settled('cancelled'),
    );
  const picker = 'root/locationPickerModal';
  const home = 'appNavigator > planner > dashboardScreen';

  beforeEach(async () => {
    settled.mockClear();
    await startTree();
    await from('planner/dashboardScreen', pick);
    expect(shown()).toBe('appNavigator, locationPickerModal');
    expect(currentParams()).toMatchObject({ options: { includeFavorites: true } });
  });

  test('gives what was picked and closes, also when something has opened over it', async () => {
    await from(picker, (app) => app.showInfo('How it works', 'Pick a place'));
    await from(picker, (app) => app.locationPicker.resolvePickLocation('Kade 1' as never));
    await from(picker, (app) => app.locationPicker.rejectPickLocation());
    expect(settled.mock.calls).toEqual([['picked', 'Kade 1']]);
    expect(shown()).toBe('appNavigator, infoModal');
  });

  test.each<[way: string, leave: () => unknown]>([
    ['cancelling', () => from(picker, (app) => app.locationPicker.rejectPickLocation())],
    ['going back', () => act(async () => navigationRef.goBack())],
    ['a notification that shows a tab', () => from(picker, (app) => app.planner.navigateTo())],
    [
      'two screens closing at once',
      async () => {
        await from(picker, (app) => app.showInfo('How it works', 'Pick a place'));
        await act(async () => dispatchNavigationWhenAvailable(StackActions.popToTop()));
      },
    ],
  ])('is cancelled once by %s', async (_, leave) => {
    await leave();
    expect(settled.mock.calls).toEqual([['cancelled']]);
    expect(shown()).toBe(home);
  });

  describe('over another', () => {
    const upper = 'root/travelLocationPickerModal';
    const pickAgain = (app: AppNavigator) =>
      app.locationPicker.pickTravelLocation({} as never).then(
        (location) => settled('upper picked', location),
        () => settled('upper cancelled'),
      );
    beforeEach(() => from(picker, pickAgain));

    test('settles only its own promise, also when it is pressed twice', async () => {
      await from(upper, (app) => app.locationPicker.resolvePickLocation('Kade 1' as never));
      await from(upper, (app) => app.locationPicker.resolvePickLocation('Kade 1' as never));
      expect(settled.mock.calls).toEqual([['upper picked', 'Kade 1']]);
      expect(shown()).toBe('appNavigator, locationPickerModal');
    });

    test('closes alone when it cancels while it is being removed', async () => {
      beforeRemovalOf(upper, (app) => app.locationPicker.rejectPickLocation());
      await act(async () => navigationRef.goBack());
      expect(settled.mock.calls).toEqual([['upper cancelled']]);
      expect(shown()).toBe('appNavigator, locationPickerModal');
    });
  });

  test('asked for again gives up the first pick', async () => {
    await from('planner/dashboardScreen', pick);
    expect(settled.mock.calls).toEqual([['cancelled']]);
    await from(picker, (app) => app.locationPicker.resolvePickLocation('Kade 1' as never));
    expect(settled.mock.calls).toEqual([['cancelled'], ['picked', 'Kade 1']]);
  });
});

test('a notification that opens the app waits for the tabs', async () => {
  dispatchNavigationWhenAvailable(StackActions.push('myTicketsModal'));
  await startTree();
  await act(async () => jest.advanceTimersByTime(100));
  expect(shown()).toBe('appNavigator, myTicketsModal');
});
