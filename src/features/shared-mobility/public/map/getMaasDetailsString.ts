/*
 * Makes the short line of details under a location's name, from the charge of a vehicle or the
 * number available.
 */
import { notEmpty } from '@/app/lists/lists';
import { i18n } from '@/localisation/v1/i18n';
import type { MaasLocation } from '../facilities/MaasLocation';

/** "80% battery" for a free-floating vehicle, "3 available" for a station. */
export function getMaasDetailsString({ facility, asset, numberOfAvailableAssets }: MaasLocation): string {
  const { accu, available } = i18n.components.map.maasBottomsheet;
  if (facility.type === 'Freefloating' && asset) {
    // Without a known charge the line stays empty.
    return notEmpty(asset.stateOfCharge) ? `${asset.stateOfCharge}${accu}` : '';
  }
  if (!numberOfAvailableAssets) return '';
  // Adds up the modalities: 5 bicycles and 2 mopeds give 7.
  return `${Object.values(numberOfAvailableAssets).reduce((sum, count) => sum + count, 0)} ${available}`;
}
