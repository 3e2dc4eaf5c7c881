import { Linking } from 'react-native';
import { isOpenableAddress } from './isOpenableAddress';

/** Hands a web, mail or telephone address to the app that serves it; false when nothing could open it. */
export async function openAddress(address: string): Promise<boolean> {
  if (!isOpenableAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
