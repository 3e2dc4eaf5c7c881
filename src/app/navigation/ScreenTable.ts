import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { StackRoutes } from './routes';

interface ScreenEntry<Name extends keyof StackRoutes> {
  /** A function, so that the screen's code runs only when the screen is first opened. */
  screen: () => ComponentType<{ route: RouteProp<StackRoutes, Name>; navigation: never }> | ComponentType;
  /** A function, so that the title is in the language of the moment. */
  options?: () => NativeStackNavigationOptions;
}

/** Screens by their routes: what a feature's `screens.ts` holds. */
export type ScreenTable = { [Name in keyof StackRoutes]?: ScreenEntry<Name> };

/** The screens of one stack: a route without one doesn't compile. */
export type StackTable<Routes> = Required<Pick<ScreenTable, keyof Routes & keyof StackRoutes>>;
