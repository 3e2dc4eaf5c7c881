import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { Fonts } from '../typography/Fonts';
import type { MarkdownStyle } from './MarkdownStyle';

const isIos = operatingSystem() === 'ios';
const isBrowser = operatingSystem() === 'web';
/** Phones have theirs from the renderer. */
const code = isBrowser ? { fontFamily: 'monospace' } : {};
const block = { marginVertical: 12 };
const listContent = isIos ? { marginTop: 4, marginBottom: 8 } : { marginBottom: 4 };

/** Where blocks and the marks of lists stand; a bullet stands at the middle of its line. */
export const layoutStyle = (bulletMarginTop: { android: number; browser: number }): MarkdownStyle => ({
  blockquote: block,
  // Phones draw no frame within a running text; a browser would draw it over the lines above and below.
  code_inline: { ...code, padding: 0, borderWidth: 0 },
  code_block: { ...code, ...block },
  table: block,
  th: { fontFamily: Fonts.bold },
  bullet_list_icon: isIos
    ? { marginTop: -20, fontSize: 60, lineHeight: 60 }
    : { marginTop: isBrowser ? bulletMarginTop.browser : bulletMarginTop.android, fontSize: 32 },
  bullet_list_content: listContent,
  ordered_list_content: listContent,
  ordered_list_icon: { fontFamily: Fonts.semiBold, ...(isIos && { marginTop: 4 }) },
});
