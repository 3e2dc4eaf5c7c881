import { Dimensions } from 'react-native';

const PIXELS_PER_CM = 63;

export function deviceDimensions() {
  const { width, height, scale, fontScale } = Dimensions.get('window');
  const isShortDevice = height <= 720;
  const isNarrowDevice = width <= 375;
  return {
    windowWidth: width,
    windowHeight: height,
    windowScale: scale,
    fontScale,
    isShortDevice,
    isShorterDevice: height <= 600,
    isNarrowDevice,
    hasExtraLargeFontScale: fontScale >= 2,
    isShortOrNarrowDevice: isShortDevice || isNarrowDevice,
    cmToPixels: (cm: number) => Math.round(cm * PIXELS_PER_CM),
  };
}
