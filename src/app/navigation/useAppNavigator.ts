import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { AppNavigator } from './AppNavigator';
import type { ScreenNavigation } from './AppNavigatorAbstract';

/** How a screen opens others: `useAppNavigator().showShoppingCart()`. */
export function useAppNavigator(): AppNavigator {
  const navigation = useNavigation<ScreenNavigation>();
  // Views may depend on it: it is the same object as long as the screen is.
  return useMemo(() => new AppNavigator(navigation), [navigation]);
}
