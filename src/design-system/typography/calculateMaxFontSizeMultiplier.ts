/** How far the system's font scale may enlarge a text of `fontSize` so that it stays within `maxFontSize`. */
export function calculateMaxFontSizeMultiplier(fontSize: number, maxFontSize: number): number {
  return Number(Math.max(maxFontSize / fontSize, 1).toFixed(3));
}
