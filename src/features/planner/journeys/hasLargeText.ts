import { deviceDimensions } from '@/app/formatting/deviceDimensions';

/** Whether two times no longer fit side by side. */
export function hasLargeText(): boolean {
  return deviceDimensions().fontScale > 1.2;
}
