import { deviceDimensions } from '@/platform/device/deviceDimensions';

/** How wide the window is for the text in it: large text fills it as a narrower phone would. */
export function widthForText(): number {
  const { windowWidth, fontScale } = deviceDimensions();
  return windowWidth / Math.max(1, fontScale);
}
