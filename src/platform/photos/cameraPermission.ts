import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

/** "blocked": refused, and the system won't ask again. */
export async function checkCameraPermission(): Promise<'granted' | 'blocked' | 'askable'> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'askable' : 'blocked';
}

export async function askCameraPermission(): Promise<boolean> {
  return (await requestCameraPermissionsAsync()).granted;
}
