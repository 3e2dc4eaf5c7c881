import type * as Phone from './brightness';

// A page has no say in the screen's brightness. It can keep the screen from dimming, which is what a barcode needs.

let stayingAwake: Promise<WakeLockSentinel | undefined> | undefined;

export const setBrightness: typeof Phone.setBrightness = async () => {
  stayingAwake ??= navigator.wakeLock?.request('screen').catch(() => undefined);
  return 1;
};

export const restoreBrightness: typeof Phone.restoreBrightness = async () => {
  const held = stayingAwake;
  stayingAwake = undefined;
  await (await held)?.release();
};
