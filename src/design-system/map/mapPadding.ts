import { DefaultBottomSheetHeight } from '@/design-system/bottom-sheet/DefaultBottomSheetHeight';
import { kmToLatitude, kmToLongitude, latitudeToKm, longitudeToKm } from './geo/LatLong';
import type { Region } from './geo/region';

/** What a fitted region keeps free of on each side, in layout units. */
export interface MapPadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapLayout {
  width: number;
  height: number;
}

export const DefaultMapPadding: MapPadding = { top: 20, right: 20, bottom: 20, left: 20 };

/** Keeps a fitted region above a bottom sheet at its middle height. */
export const DefaultBottomSheetMapPadding: MapPadding = {
  ...DefaultMapPadding,
  bottom: DefaultMapPadding.bottom + DefaultBottomSheetHeight,
};

export function areEqualPaddings(a: MapPadding, b: MapPadding): boolean {
  return a.top === b.top && a.right === b.right && a.bottom === b.bottom && a.left === b.left;
}

/** The region that a map of this layout must show for the given one to fit inside the padding. */
export function applyPadding(region: Region, padding: MapPadding, layout: MapLayout | undefined): Region {
  if (!layout) {
    console.log('applyPadding called when map has been hidden');
    return region;
  }
  const { top, right, bottom, left } = padding;
  const kmPerUnit = Math.max(
    longitudeToKm(region.longitudeDelta) / (layout.width - left - right),
    latitudeToKm(region.latitudeDelta) / (layout.height - top - bottom),
  );
  return {
    latitude: region.latitude + kmToLatitude(((top - bottom) / 2) * kmPerUnit),
    longitude: region.longitude + kmToLongitude(((right - left) / 2) * kmPerUnit),
    latitudeDelta: kmToLatitude(layout.height * kmPerUnit),
    longitudeDelta: kmToLongitude(layout.width * kmPerUnit),
  };
}
