import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';

/** Where "back" leads from the start of a tab: to the first tab, and from there out of the app. */
export const tabHistory: BottomTabNavigatorProps['backBehavior'] = 'firstRoute';
