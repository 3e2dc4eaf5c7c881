import type * as Phone from './fontScale';

const usualRootFontSize = 16;

/** The text size that was chosen in the browser's settings. */
const browserScale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / usualRootFontSize || 1;

export const fontScale: typeof Phone.fontScale = () => browserScale;
