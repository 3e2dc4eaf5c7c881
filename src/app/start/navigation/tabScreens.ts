import type { ComponentType } from 'react';
import type { TabRoutes } from '@/app/navigation/routes';
import { DeparturesNavigator } from './DeparturesNavigator';
import { MapNavigator } from './MapNavigator';
import { MenuNavigator } from './MenuNavigator';
import { PlannerNavigator } from './PlannerNavigator';
import { ShopNavigator } from './ShopNavigator';

export type TabScreens = Record<Exclude<keyof TabRoutes, 'onboarding'>, ComponentType>;

export const tabScreens: TabScreens = {
  planner: PlannerNavigator,
  departures: DeparturesNavigator,
  map: MapNavigator,
  shop: ShopNavigator,
  menu: MenuNavigator,
};
