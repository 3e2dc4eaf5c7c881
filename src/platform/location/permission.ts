import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type PermissionAnswer = 'granted' | 'denied';

/** Shows the system's question, unless the person has already answered it for good. */
export async function askLocationPermission(): Promise<PermissionAnswer> {
  return toAnswer(await requestForegroundPermissionsAsync());
}

export async function isLocationPermitted(): Promise<boolean> {
  return toAnswer(await getForegroundPermissionsAsync()) === 'granted';
}

/** An approximate position, which Android can permit alone, is some kilometres wide. */
function toAnswer({ granted, android }: LocationPermissionResponse): PermissionAnswer {
  return granted && android?.accuracy !== 'coarse' ? 'granted' : 'denied';
}
