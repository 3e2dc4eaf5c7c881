import { Colors } from '../colors/Colors';
import { Fonts } from '../typography/Fonts';
import { textVariantStyles } from '../typography/textVariantStyles';
import { layoutStyle } from './layoutStyle';
import { MarkdownRenderer } from './MarkdownRenderer';
import type { MarkdownStyle } from './MarkdownStyle';

interface MarkdownProps {
  children?: string;
  markdownStyle?: MarkdownStyle;
  afterOpenUrl?: () => void;
}

export function Markdown({ children, markdownStyle, afterOpenUrl }: MarkdownProps) {
  if (!children) return null;
  return <MarkdownRenderer text={children} style={{ ...usualStyle, ...markdownStyle }} afterOpenUrl={afterOpenUrl} />;
}

const { heading2, heading3, heading4, heading5, paragraph, paragraphBold, link } = textVariantStyles;

const usualStyle: MarkdownStyle = {
  ...layoutStyle({ android: 4, browser: -2 }),
  body: paragraph,
  paragraph: { marginVertical: 4 },
  heading1: heading2,
  heading2: heading3,
  heading3: heading4,
  heading4: heading5,
  heading5: paragraphBold,
  heading6: paragraphBold,
  // The bold face of the typeface; a bold weight of the regular face would be drawn by the system.
  strong: { fontFamily: Fonts.bold, fontWeight: 'normal' },
  link: { ...link, fontSize: paragraph.fontSize, lineHeight: paragraph.lineHeight },
  hr: { backgroundColor: Colors.squidInk },
  bullet_list: { paddingVertical: 8 },
  ordered_list: { paddingVertical: 4 },
};
