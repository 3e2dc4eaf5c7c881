import { PreRedesignColors } from '../colors/PreRedesignColors';
import { getStyle, type PreRedesignTextLook } from '../typography/preRedesignTextStyles';
import { layoutStyle } from './layoutStyle';
import { MarkdownRenderer } from './MarkdownRenderer';
import type { MarkdownStyle } from './MarkdownStyle';

interface PreRedesignMarkdownProps {
  value?: string;
  style?: MarkdownStyle;
  afterOpenUrl?: () => void;
}

/** The Markdown of the older screens; new ones use `Markdown`. */
export function PreRedesignMarkdown({ value, style, afterOpenUrl }: PreRedesignMarkdownProps) {
  if (!value) return null;
  return <MarkdownRenderer text={value} style={{ ...usualStyle, ...style }} afterOpenUrl={afterOpenUrl} />;
}

const heading = (size: PreRedesignTextLook['size']) => getStyle({ size, color: 'squidInk' });

const usualStyle: MarkdownStyle = {
  ...layoutStyle({ android: 5, browser: -1 }),
  body: getStyle({ size: 'regular' }),
  heading1: heading('headline1'),
  heading2: heading('headline2'),
  heading3: heading('headline3'),
  heading4: heading('bold'),
  heading5: heading('smallBold'),
  heading6: { ...heading('smallBold'), fontSize: 11, lineHeight: 13.2 },
  strong: getStyle({ size: 'bold' }),
  link: { ...getStyle({ size: 'bold', color: 'brand' }), textDecorationLine: 'none' },
  hr: { backgroundColor: PreRedesignColors.brandBlue },
  bullet_list: { paddingVertical: 12 },
  ordered_list: { paddingVertical: 12 },
};
