import { copyText } from '../clipboard/copyText';
import type * as Phone from './shareText';

export const shareText: typeof Phone.shareText = async (title, message) => {
  if (!navigator.share) return { isCopied: await copyText(message) };
  await navigator.share({ title, text: message });
  return { isCopied: false };
};
