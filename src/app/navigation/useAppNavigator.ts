import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { AppNavigator } from './AppNavigator';
import type { ScreenNavigation } from './AppNavigatorAbstract';

/** How a screen opens others: `useAppNavigator().showShoppingCart()`. */
export function useAppNavigator(): AppNavigator {
  const navigation = useNavigation<ScreenNavigation>();
  const routeKey = useContext(NavigationRouteContext)?.key;
  // Views may depend on it: it is the same object as long as the screen is.
  return useMemo(() => new AppNavigator(navigation, routeKey), [navigation, routeKey]);
}
