import { round } from '@/app/formatting/numbers';

/** How far the system's font scale may enlarge a text of `fontSize` so that it stays within `maxFontSize`. */
export function calculateMaxFontSizeMultiplier(fontSize: number, maxFontSize: number): number {
  return round(Math.max(maxFontSize / fontSize, 1), 3);
}
