import type { ComponentType } from 'react';
import type { TabRoutes } from '@/app/navigation/routes';
import { laterView } from './laterView';
import { PlannerNavigator } from './PlannerNavigator';

export type TabScreens = Record<Exclude<keyof TabRoutes, 'onboarding'>, ComponentType>;

export const tabScreens: TabScreens = {
  planner: PlannerNavigator,
  departures: laterView('DeparturesNavigator'),
  map: laterView('MapNavigator'),
  shop: laterView('ShopNavigator'),
  menu: laterView('MenuNavigator'),
};
