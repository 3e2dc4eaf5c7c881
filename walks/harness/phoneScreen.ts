import { Dimensions, Platform } from 'react-native';
import type { PhoneScreen } from './pictures/PlainView';

export interface PhoneSize {
  width: number;
  height: number;
  /** How much larger than usual the traveller has set all text. */
  fontScale: number;
}

/** The smallest phone that travellers have, with large text: where a layout breaks first. */
export const smallestPhone: PhoneSize = { width: 320, height: 568, fontScale: 1.5 };
export const usualPhone: PhoneSize = process.env.SMALL_PHONE
  ? smallestPhone
  : { width: 390, height: 844, fontScale: 1 };

export function setPhoneSize(size: PhoneSize): void {
  Dimensions.set({ window: { ...size, scale: 3 }, screen: { ...size, scale: 3 } });
}

export function phoneScreen(): PhoneScreen {
  const { width, height, fontScale } = Dimensions.get('window');
  // Android draws the app under its button bar; small iPhones have a home button instead of a strip.
  if (Platform.OS !== 'ios') return { os: 'android', width, height, fontScale, insets: { top: 24, bottom: 48 } };
  const insets = height < 800 ? { top: 20, bottom: 0 } : { top: 47, bottom: 34 };
  return { os: 'ios', width, height, fontScale, insets };
}
