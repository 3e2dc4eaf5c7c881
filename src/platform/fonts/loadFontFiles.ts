import { type FontSource, loadAsync } from 'expo-font';

/** Makes each font file known under its name. */
export async function loadFontFiles(files: Record<string, FontSource>): Promise<void> {
  await loadAsync(files);
}
