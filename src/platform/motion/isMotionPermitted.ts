import { getMotionActivityPermissionsAsync } from 'expo-location';

/** "Motion & Fitness" on iOS, activity recognition on Android. Only checks, never asks. */
export async function isMotionPermitted(): Promise<boolean> {
  return (await getMotionActivityPermissionsAsync()).granted;
}
