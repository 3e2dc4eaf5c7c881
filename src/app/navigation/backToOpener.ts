import {
  CommonActions,
  type EventArg,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type RouteProp,
  TabActions,
} from '@react-navigation/native';
import { isStepBack } from './isStepBack';

interface TabsNavigation {
  getState(): NavigationState;
  dispatch(action: NavigationAction): void;
}

interface StackNavigation {
  getState(): NavigationState;
  getParent(): TabsNavigation;
}

/** What the facade adds to the parameters of a screen that it opens from another tab: the name of that tab. */
interface OpenedByTab {
  openerTab: string;
}

export function isOpenedByTab(route: { params?: object } | undefined): route is { params: OpenedByTab } {
  return Boolean((route?.params as Partial<OpenedByTab> | undefined)?.openerTab);
}

/** Listens to the screens of a stack. Back from one that another tab has opened leads to that tab. */
export function backToOpener({ navigation, route }: { navigation: StackNavigation; route: RouteProp<ParamListBase> }) {
  return {
    beforeRemove({ data }: EventArg<'beforeRemove', true, { action: NavigationAction }>) {
      if (!isOpenedByTab(route) || !isStepBack(data.action)) return;
      const { openerTab } = route.params;
      // Once the screen has left, but before anything is drawn: it may still ask the traveller to stay.
      void Promise.resolve().then(() => {
        const hasLeft = !navigation.getState().routes.some(({ key }) => key === route.key);
        if (hasLeft) returnTo(openerTab, navigation.getParent());
      });
    },
  };
}

function returnTo(tab: string, tabs: TabsNavigation): void {
  const { routes, history = [] } = tabs.getState();
  const lastTab = routes.find(({ key }) => key === (history.at(-2) as { key: string } | undefined)?.key);
  // A step back in the tabs' history, where it leads there, is one that the next Back doesn't meet again.
  tabs.dispatch(lastTab?.name === tab ? CommonActions.goBack() : TabActions.jumpTo(tab));
}

/** Whoever comes to a tab by its button finds the tab's own ways back. */
export function forgetOpeners(tabKey: string | undefined, tabs: TabsNavigation): void {
  const stack = tabs.getState().routes.find(({ key }) => key === tabKey)?.state;
  for (const route of stack?.routes ?? []) {
    if (!isOpenedByTab(route)) continue;
    tabs.dispatch({ ...CommonActions.setParams({ openerTab: undefined }), source: route.key, target: stack!.key });
  }
}
