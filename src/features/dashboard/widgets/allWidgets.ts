import type { ComponentType } from 'react';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import type { WidgetName } from '../public/widgetsStore';
import { FavoriteStopsWidget } from './FavoriteStopsWidget';
import { FerryWidget } from './FerryWidget';
import { NearbyStopsWidget } from './NearbyStopsWidget';
import { OVBalanceCheckerWidget } from './OVBalanceCheckerWidget';
import { FavoriteRoutesWidget } from './routes/FavoriteRoutesWidget';

export interface WidgetDefinition {
  name: WidgetName;
  icon: IconComponent;
  widget: ComponentType;
}

/** In the order in which the settings offer them. */
const allWidgets: WidgetDefinition[] = [
  { name: 'route', icon: Icons.travelRoute, widget: FavoriteRoutesWidget },
  { name: 'saldochecker', icon: Icons.ovCard, widget: OVBalanceCheckerWidget },
  { name: 'halte', icon: Icons.stop, widget: FavoriteStopsWidget },
  { name: 'nearbyStops', icon: Icons.favoriteLocation, widget: NearbyStopsWidget },
  { name: 'ferry', icon: TransportTypeIcons.Ferry, widget: FerryWidget },
];

/** In the order of the names; one that this version doesn't know is left out. */
export function getActiveWidgets(names: readonly WidgetName[]): WidgetDefinition[] {
  return names.flatMap((name) => allWidgets.filter((definition) => definition.name === name));
}

export function getInactiveWidgets(names: readonly WidgetName[]): WidgetDefinition[] {
  return allWidgets.filter(({ name }) => !names.includes(name));
}
