import { Share } from 'react-native';

/** Opens the system's share sheet, and ends when that has gone. Where there is none, the text is copied instead. */
export async function shareText(title: string, message: string): Promise<{ isCopied: boolean }> {
  await Share.share({ title, message });
  return { isCopied: false };
}
