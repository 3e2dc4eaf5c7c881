import { fontScale } from '@/platform/text-size/fontScale';

/** Whether two times or two names no longer fit side by side. */
export function hasLargeText(): boolean {
  return fontScale() > 1.2;
}
