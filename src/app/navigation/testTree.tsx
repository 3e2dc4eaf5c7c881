import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Linking } from 'react-native';
import { tabHistory } from '@/platform/tab-history/tabHistory';
import type { AppNavigator } from './AppNavigator';
import type { ScreenNavigation } from './AppNavigatorAbstract';
import { backToOpener } from './backToOpener';
import { deepLinks } from './links/deepLinks';
import { navigationRef } from './navigationRef';
import { useAppNavigator } from './useAppNavigator';

// The app's tree with empty screens, as many as the tests need.

const tabStacks = {
  planner: ['dashboardScreen', 'plannerScreen', 'journeyDetailsScreen', 'stopDetailsScreen', 'disruptionsScreen'],
  departures: ['departuresScreen', 'stopDetailsScreen'],
  map: ['mapScreen', 'journeyDetailsScreen', 'stopDetailsScreen'],
  shop: ['travelTickets', 'groupTickets', 'attractionTickets', 'subscriptionTickets'],
  menu: ['overview', 'journeyDetailsScreen', 'favoriteLocationsSettings', 'mijnVeluno', 'stopwiseSettings'],
};
const overTheTabs = [
  'myTicketsModal',
  'favoriteLocationsSettings',
  'locationPickerModal',
  'travelLocationPickerModal',
  'infoModal',
];

/** The facade of each screen that has been drawn, by its place such as "map/mapScreen". */
const facades: Record<string, AppNavigator> = {};
const navigations: Record<string, ScreenNavigation> = {};

function stackOf(place: string, routes: string[], first: Record<string, ComponentType> = {}): ComponentType {
  const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
  const empty = routes.map((route) => [route, emptyScreen(`${place}/${route}`)] as const);
  const screens = [...Object.entries(first), ...empty];
  return () => (
    <Navigator screenListeners={backToOpener}>
      {screens.map(([name, component]) => (
        <Screen key={name} name={name} component={component} />
      ))}
    </Navigator>
  );
}

function emptyScreen(place: string): ComponentType {
  return () => {
    facades[place] = useAppNavigator();
    navigations[place] = useNavigation();
    return null;
  };
}

const { Navigator: Tabs, Screen: Tab } = createBottomTabNavigator<ParamListBase>();
const tabs = Object.entries(tabStacks).map(([name, routes]) => [name, stackOf(name, routes)] as const);

function AppTabs() {
  return (
    <Tabs backBehavior={tabHistory} screenOptions={{ headerShown: false }}>
      {tabs.map(([name, component]) => (
        <Tab key={name} name={name} component={component} />
      ))}
    </Tabs>
  );
}

const Root = stackOf('root', overTheTabs, { appNavigator: AppTabs });

// The navigators' animations.
beforeEach(() => void jest.useFakeTimers());

/** Starts the tree as a phone does, from a link if there is one. Returns what a later link is given to. */
export async function startTree(link: string | null = null) {
  let listen = (_: { url: string }) => {};
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listen = listener;
    return { remove() {} } as never;
  });
  render(
    <NavigationContainer ref={navigationRef} linking={deepLinks}>
      <Root />
    </NavigationContainer>,
  );
  await act(async () => {});
  return { openLink: (url: string) => act(async () => listen({ url })) };
}

/** Asks the facade of a screen that has been drawn. */
export function from(place: string, ask: (app: AppNavigator) => unknown): Promise<void> {
  return act(async () => void ask(facades[place]!));
}

/** Lets a screen ask its facade at the moment that it is about to be removed. */
export function beforeRemovalOf(place: string, ask: (app: AppNavigator) => unknown): void {
  navigations[place]!.addListener('beforeRemove', () => ask(facades[place]!));
}

/** What lies in front, with the screens beneath it in each stack: "appNavigator > map > mapScreen, stopDetailsScreen". */
export function shown(): string {
  return describeState(navigationRef.getRootState()!);
}

function describeState(state: NavigationState | PartialState<NavigationState>): string {
  const upToFocused = state.type === 'tab' ? [state.routes[state.index!]!] : state.routes;
  const inner = upToFocused.at(-1)!.state;
  return upToFocused.map(({ name }) => name).join(', ') + (inner ? ` > ${describeState(inner)}` : '');
}

export function currentParams(): unknown {
  return navigationRef.getCurrentRoute()?.params;
}
