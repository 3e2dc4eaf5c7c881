import { askLocationPermission, isLocationPermitted } from '@/platform/location/permission';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';

/** Asks the traveller for the position while the app is in use; the answer stands under the system's name. */
export async function requestLocationPermission() {
  console.log('requesting location authorization...');
  const answer = await askLocationPermission();
  console.log('location permission: ', answer);
  return { [operatingSystem()]: answer };
}

/** Only checks, never asks. */
export function hasLocationPermission(): Promise<boolean> {
  return isLocationPermitted();
}
