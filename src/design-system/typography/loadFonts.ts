import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { delay } from '@/app/time/waiting';
import { loadFontFiles } from '@/platform/fonts/loadFontFiles';
import { Fonts } from './Fonts';

const longestWait = 3000;

/**
 * Await this before the first text is drawn, so that no text changes its shape under the reader's eyes.
 * Never fails: without its fonts the app shows the system's own.
 */
export async function loadFonts(): Promise<void> {
  const loading = loadFontFiles({
    [Fonts.default]: Nunito_400Regular,
    [Fonts.semiBold]: Nunito_600SemiBold,
    [Fonts.bold]: Nunito_700Bold,
  }).catch((error) => console.warn('Fonts could not be loaded', error));

  await Promise.race([loading, delay(longestWait)]);
}
