import { deviceDimensions } from '@/platform/device/deviceDimensions';

export const DefaultBottomSheetHeightFraction = 0.4;

/** Taken from the window in which the app starts, so that maps and sheets keep agreeing. */
export const DefaultBottomSheetHeight = DefaultBottomSheetHeightFraction * deviceDimensions().windowHeight;
