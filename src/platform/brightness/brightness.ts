import * as Brightness from 'expo-brightness';
import { operatingSystem } from '../operating-system/operatingSystem';

/** From 0 to 1. Resolves with the level that held before. */
export async function setBrightness(level: number): Promise<number> {
  const earlier = await Brightness.getBrightnessAsync();
  await Brightness.setBrightnessAsync(level);
  return earlier;
}

/** On Android any level that the app sets would keep the screen from following the light around it. */
export function restoreBrightness(level: number): Promise<void> {
  return operatingSystem() === 'android'
    ? Brightness.restoreSystemBrightnessAsync()
    : Brightness.setBrightnessAsync(level);
}
