/*
 * Links each widget name to its icon and component, and turns lists of names into definitions that
 * can be drawn. The inactive widgets are the complement of the given names and go through the same
 * lookup as the active ones.
 */
import type { ComponentType } from 'react';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { type WidgetName, widgetNames } from '../public/widgetNames';
import { FavoriteStopsWidget } from './FavoriteStopsWidget';
import { FerryWidget } from './FerryWidget';
import { NearbyStopsWidget } from './NearbyStopsWidget';
import { OVBalanceCheckerWidget } from './OVBalanceCheckerWidget';
import { FavoriteRoutesWidget } from './routes/FavoriteRoutesWidget';

interface WidgetLook {
  icon: IconComponent;
  widget: ComponentType;
}

export interface WidgetDefinition extends WidgetLook {
  name: WidgetName;
}

/**
 * The Record type demands an entry for each WidgetName, so a name added there without a widget
 * here fails to compile.
 */
const allWidgets: Record<WidgetName, WidgetLook> = {
  route: { icon: Icons.travelRoute, widget: FavoriteRoutesWidget },
  saldochecker: { icon: Icons.ovCard, widget: OVBalanceCheckerWidget },
  halte: { icon: Icons.stop, widget: FavoriteStopsWidget },
  nearbyStops: { icon: Icons.favoriteLocation, widget: NearbyStopsWidget },
  ferry: { icon: TransportTypeIcons.Ferry, widget: FerryWidget },
};

/** In the order of the names; one that this version doesn't know is left out. */
export function getActiveWidgets(names: readonly WidgetName[]): WidgetDefinition[] {
  // The filter has to come before the lookup: for an unknown name the lookup gives undefined, and
  // spreading that would yield a definition without icon or widget. A name given twice comes out
  // twice.
  return names.filter((name) => widgetNames.includes(name)).map((name) => ({ name, ...allWidgets[name] }));
}

/**
 * The result follows the order of widgetNames, not that of the argument; an empty argument gives
 * all known widgets.
 */
export function getInactiveWidgets(names: readonly WidgetName[]): WidgetDefinition[] {
  return getActiveWidgets(widgetNames.filter((name) => !names.includes(name)));
}
