/*
 * Registers the event screen for navigation, with an empty title and nothing in the header's place
 * for it.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { LocationsEventScreen } from './LocationsEventScreen';

export const eventScreens = {
  locationEventScreen: { screen: () => LocationsEventScreen, options: () => ({ title: '', headerTitle: () => null }) },
} satisfies ScreenTable;
