import { Dimensions } from 'react-native';
import { fontScale } from '../text-size/fontScale';

const PIXELS_PER_CM = 63;

export function deviceDimensions() {
  const { width, height, scale } = Dimensions.get('window');
  const textScale = fontScale();
  const isShortDevice = height <= 720;
  const isNarrowDevice = width <= 375;
  return {
    windowWidth: width,
    windowHeight: height,
    windowScale: scale,
    fontScale: textScale,
    isShortDevice,
    isShorterDevice: height <= 600,
    isNarrowDevice,
    hasExtraLargeFontScale: textScale >= 2,
    isShortOrNarrowDevice: isShortDevice || isNarrowDevice,
    cmToPixels: (cm: number) => Math.round(cm * PIXELS_PER_CM),
  };
}
