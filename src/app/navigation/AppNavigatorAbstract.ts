import { CommonActions, type NavigatorScreenParams, StackActions } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { getRouteNamesFromNavigationState, getRouteNamesToRoot } from './routeNames';
import type { RootRoutes, SharedRoutes, TabRoutes } from './routes';

/** The navigation object of a screen, wherever the screen stands. */
export type ScreenNavigation = NativeStackNavigationProp<RootRoutes & SharedRoutes>;

type Tab = keyof TabRoutes;
type StackOf<Name extends Tab> = TabRoutes[Name] extends NavigatorScreenParams<infer Routes> | undefined
  ? Routes
  : never;

/** A route's name, followed by its parameters where it takes any. */
export type Target<Routes> = {
  [Name in keyof Routes & string]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[keyof Routes & string];

export abstract class AppNavigatorAbstract {
  constructor(
    protected readonly navigation: ScreenNavigation,
    /** The key of the route whose screen asks. */
    protected readonly routeKey?: string,
  ) {}

  /** The routes in front at this moment, from the root down. The second is the tab, for a screen within the tabs. */
  get routeNames(): string[] {
    return [
      ...getRouteNamesToRoot(this.navigation).slice(0, -1),
      ...getRouteNamesFromNavigationState(this.navigation.getState()),
    ];
  }

  /** The tab that the traveller is in, or has opened this modal from. */
  protected get tabInFront(): string | undefined {
    // A modal stands in the root stack, whose first route holds the tabs.
    return this.routeNames[1] ?? getRouteNamesFromNavigationState({ ...this.navigation.getState(), index: 0 })[1];
  }

  protected isInTab(tab: Tab): boolean {
    return this.routeNames[1] === tab;
  }

  /** Opens a route of the root, or of the screen's own stack if that has one of the name. */
  protected open(...[name, params]: Target<RootRoutes>): void {
    // A route that is already in the stack comes back, in place of a second one on top.
    this.navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** Shows the tab as it was left, or the given screen of its stack; Back from that leads to where it was asked for. */
  protected openTab<Name extends Tab>(tab: Name, ...[screen, params]: Target<StackOf<Name>> | []): void {
    const { tabInFront } = this;
    const isSameTab = tabInFront === tab;
    const inTab = screen && {
      screen,
      params: isSameTab ? params : { ...(params as object | undefined), openerTab: tabInFront },
      // A screen to which its own tab returns keeps its opener.
      merge: isSameTab,
      pop: true,
      // A tab that isn't built yet gets its first screen beneath the one that is opened.
      initial: false,
    };
    const target = { screen: tab, params: inTab };
    this.open('appNavigator', target as RootRoutes['appNavigator']);
  }

  /** Adds the screen to the tab's history when the traveller is in that tab, and opens it there otherwise. */
  protected pushInTab<Name extends Tab>(tab: Name, ...target: Target<StackOf<Name>>): void {
    const [screen, params] = target;
    if (this.isInTab(tab)) this.push(screen, params as object | undefined);
    else this.openTab(tab, ...target);
  }

  /** A covered screen adds nothing: a phone still takes the second tap of a double one while the next slides in. */
  protected push(screen: string, params?: object): void {
    const { routes, index } = this.navigation.getState();
    const isCovered = routes.slice(0, index).some(({ key }) => key === this.routeKey);
    if (!isCovered) this.navigation.dispatch(StackActions.push(screen, params));
  }
}
