import { PixelRatio } from 'react-native';

/** How many times larger than usual the traveller wants to read. */
export function fontScale(): number {
  return PixelRatio.getFontScale();
}
