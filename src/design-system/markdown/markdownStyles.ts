import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';
import { textVariantStyles } from '../typography/textVariantStyles';
import type { MarkdownStyle } from './MarkdownStyle';

const { heading2, heading3, heading4, heading5, paragraph, paragraphBold, label, caption, link } = textVariantStyles;

const sizeOf = ({ fontSize, lineHeight }: { fontSize: number; lineHeight: number }) => ({ fontSize, lineHeight });
const color = Colors.white;

/** Ready styles for `Markdown`, to pass alone or merged. */
export const markdownStyles = {
  bodyLabel: { body: label, link: { ...link, ...sizeOf(label) } },
  bodyCaption: { body: caption, link: { ...link, ...sizeOf(caption) } },
  withoutParagraphMargins: { paragraph: { marginVertical: 0 } },
  onboardingMarkdownStyle: {
    heading1: { ...heading2, color },
    heading2: { ...heading3, color },
    heading3: { ...heading4, color },
    heading4: { ...heading5, color },
    heading5: { ...paragraphBold, color },
    heading6: { ...paragraphBold, color },
    body: { ...paragraph, lineHeight: styleConsts.lineHeight20, color },
    link: { ...link, ...sizeOf(paragraph), color },
  },
} satisfies Record<string, MarkdownStyle>;
