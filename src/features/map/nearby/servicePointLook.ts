/*
 * Derives the colours and the title of a service point from its type, with defaults for a point
 * that has none.
 */
import { Colors } from '@/design-system/colors/Colors';
import { getPoiColor } from '@/design-system/colors/getPoiColor';
import { i18n } from '@/localisation/v2/i18n';
import type { MapPoi, MapPoiType } from '../public/pois/MapPoi';

/** White can't be read on the colours of these. */
const lightTypes: MapPoiType[] = ['vendingMachineFull', 'servicePoint', 'AVM'];

export function servicePointColors({ type }: MapPoi): { ground: string; ink: string } {
  if (!type) return { ground: Colors.brandBlue, ink: Colors.white };
  return { ground: getPoiColor(type), ink: lightTypes.includes(type) ? Colors.squidInk : Colors.white };
}

/**
 * A missing type takes the title of 'AVM', whereas the colours treat it as a case of its own.
 */
export function servicePointTitle({ type = 'AVM' }: MapPoi): string {
  return i18n.map.servicePointDetails.servicePointTypes[type];
}
