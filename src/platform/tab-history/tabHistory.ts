import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';

/** Where "back" leads from the start of a tab: to the tab before, and from the last one out of the app. */
export const tabHistory: BottomTabNavigatorProps['backBehavior'] = 'history';
