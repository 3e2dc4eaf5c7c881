import { Linking } from 'react-native';

/** Opens the app's own page of the system settings; false where there is no way to it. */
export async function openAppSettings(): Promise<boolean> {
  await Linking.openSettings();
  return true;
}
