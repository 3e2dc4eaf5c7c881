import { setStringAsync } from 'expo-clipboard';

/** False when a browser refuses. The package serves phones and browsers alike. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text);
}
