/*
 * Exercises the planner as a screen would use it: usePlanner runs inside the real PlannerProvider,
 * surrounded by a small settings store, a location context and a navigation stack. Each test opens
 * its own planner, changes it through the helpers that openPlanner returns, and reads back places,
 * options or the moment. Positions come in through the shared variable locate, which Surroundings
 * fills while rendering, so a planner has to be open before a position can be found.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice, type PayloadAction, type Store } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { type PropsWithChildren, useState } from 'react';
import { Provider } from 'react-redux';
import type { GeoLocation } from '@/app/location/geoLocation';
import { LocationContext } from '@/app/location/LocationProvider';
import { hasLocationPermission } from '@/app/location/locationPermission';
import type { SettingsState } from '@/app/settings/SettingsState';
import { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { JourneyDateTime } from './JourneyDateTime';
import { usePlanner } from './PlannerContext';
import { PlannerProvider } from './PlannerProvider';

// Permission is granted by default, so the current position stays in the planning unless a test
// overrides a call.
jest.mock('@/app/location/locationPermission', () => ({ hasLocationPermission: jest.fn(async () => true) }));

const Stack = createNativeStackNavigator();
const [home, work, gym] = ['home', 'work', 'gym'].map(
  (id) => new PlanJourneyLocation({ id, displayName: id, coordinate: { latitude: 52, longitude: 4 } }),
);

let locate = (_: GeoLocation) => {};

function Surroundings({ store, children }: PropsWithChildren<{ store: Store }>) {
  // Pending at first, so that a test decides whether the traveller's choice or the position comes
  // first.
  const [geoLocation, setGeoLocation] = useState<GeoLocation>({ type: 'geolocation', status: 'pending' });
  // Handing out the setter lets a test deliver a position from outside React. With two planners
  // opened in one test, the second one gets it.
  locate = setGeoLocation;
  return (
    <Provider store={store}>
      <LocationContext value={{ geoLocation, startWatching() {}, requestPermission: async () => {} }}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="tab">{() => <PlannerProvider>{children}</PlannerProvider>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </LocationContext>
    </Provider>
  );
}

async function openPlanner() {
  const settings = createSlice({
    name: 'settings',
    initialState: { isDeveloperMode: false, isTestMode: false } as SettingsState,
    reducers: { set: (state, { payload }: PayloadAction<Partial<SettingsState>>) => ({ ...state, ...payload }) },
  });
  // A new store for each planner keeps the settings changed by one test out of the next.
  const store = configureStore({ reducer: { settings: settings.reducer } });
  const { result } = renderHook(usePlanner, {
    wrapper: ({ children }) => <Surroundings store={store}>{children}</Surroundings>,
  });
  // Lets the effects and promises of the first render settle before a test looks at the planner.
  await act(async () => {});
  return {
    // Reads result.current at the call, so the functions come from the latest render. That matters
    // for renewTime and fixTime, which look at the moment of the render they were made in.
    change: (how: (planner: typeof result.current) => void) => act(async () => how(result.current)),
    store: (options: Partial<SettingsState>) => act(async () => void store.dispatch(settings.actions.set(options))),
    findPosition: () => act(async () => locate({ type: 'geolocation', status: 'acquired' } as GeoLocation)),
    places: () => [result.current.locationFrom, result.current.locationTo].map((place) => place?.displayName),
    options: () => result.current.journeyOptions,
    moment: () => {
      const { dateTime } = result.current.timeOptions;
      return dateTime.isNow() ? 'now' : dateTime.toDateTime().toFormat('HH:mm');
    },
  };
}

test('the first position becomes the origin, unless the traveller has chosen one or cleared it', async () => {
  const planner = await openPlanner();
  await planner.findPosition();
  expect(planner.places()).toEqual(['Current location', undefined]);
  await planner.change(({ setLocationFrom }) => setLocationFrom(undefined));
  // The origin is empty again, yet this position must not fill it: the first one has been used up.
  await planner.findPosition();
  expect(planner.places()).toEqual([undefined, undefined]);

  const other = await openPlanner();
  await other.change(({ setLocationFrom }) => setLocationFrom(home));
  await other.findPosition();
  expect(other.places()).toEqual(['home', undefined]);
});

test('without permission the current position leaves the planning', async () => {
  const planner = await openPlanner();
  await planner.findPosition();
  await planner.change(({ setLocationTo }) => setLocationTo(work));
  // Holds for one call, the check that follows the swap because both places have changed. By then
  // the current position is the destination, so that side is cleared and work stays the origin.
  jest.mocked(hasLocationPermission).mockResolvedValueOnce(false);
  await planner.change(({ swapToAndFrom }) => swapToAndFrom());
  expect(planner.places()).toEqual(['work', undefined]);
});

test('a shared vehicle near the old origin is given up with it', async () => {
  const planner = await openPlanner();
  const rentBicycle = () =>
    planner.change(({ setJourneyOptions, journeyOptions }) =>
      setJourneyOptions({ ...journeyOptions, firstMile: 'PublicBicycle', firstMileMaasLocationId: 'rack', via: gym }),
    );
  await rentBicycle();
  // The pickup place belongs to the origin, so another destination leaves it alone.
  await planner.change(({ setLocationTo }) => setLocationTo(work));
  expect(planner.options()).toMatchObject({ firstMile: 'PublicBicycle', firstMileMaasLocationId: 'rack' });
  for (const choose of [
    ({ setLocationFrom }) => setLocationFrom(home),
    ({ swapToAndFrom }) => swapToAndFrom(),
  ] as Parameters<typeof planner.change>[0][]) {
    // The first round puts the first mile back to Walk, so the second needs the bicycle again.
    await rentBicycle();
    await planner.change(choose);
    expect(planner.options()).toMatchObject({ firstMile: 'Walk', firstMileMaasLocationId: undefined, via: gym });
  }
});

test('a moment that nobody chose holds for one search, a chosen one until another is chosen', async () => {
  // The clock starts at 08:15 local time, which makes the frozen moment predictable. Microtasks
  // stay real so that awaited act calls can finish.
  jest.useFakeTimers({ now: Date.parse('2026-03-02T08:15:00'), doNotFake: ['queueMicrotask', 'nextTick'] });
  const planner = await openPlanner();
  const chosen = new JourneyDateTime(DateTime.fromISO('2026-03-02T20:00'));
  const changes: Parameters<typeof planner.change>[0][] = [
    ({ setLocationTo }) => setLocationTo(work),
    ({ setLocationFrom }) => setLocationFrom(gym),
    ({ renewTime }) => renewTime(),
  ];
  for (const change of changes) {
    await planner.change(({ fixTime }) => fixTime());
    // A swap keeps the frozen moment, unlike the changes in the list.
    await planner.change(({ swapToAndFrom }) => swapToAndFrom());
    expect(planner.moment()).toBe('08:15');
    await planner.change(change);
    expect(planner.moment()).toBe('now');
  }
  await planner.change(({ setTime }) => setTime(chosen));
  for (const change of changes) {
    // Fixing a chosen moment returns it unmarked, so none of the changes can turn 20:00 into now.
    await planner.change(({ fixTime }) => fixTime());
    await planner.change(change);
    expect(planner.moment()).toBe('20:00');
  }
  jest.useRealTimers();
});

test('changed settings replace the options of the planning, with its via', async () => {
  const planner = await openPlanner();
  await planner.change(({ setLocationVia }) => setLocationVia(gym));
  // The language is no travel option: the options compare as equal and the via survives.
  await planner.store({ languageOverride: 'en' });
  expect(planner.options().via).toBe(gym);
  await planner.store({ lessWalking: true });
  expect(planner.options()).toMatchObject({ lessWalking: true });
  expect(planner.options().via).toBeUndefined();
});
