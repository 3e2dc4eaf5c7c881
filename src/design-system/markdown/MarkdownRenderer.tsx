import Renderer, {
  type ASTNode,
  createMarkdownIt,
  type MarkdownStyleMap,
  type RenderRules,
  renderRules,
} from '@ronradtke/react-native-markdown-display';
import {
  type FlexAlignType,
  Text as PlatformText,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { pictureUrl } from '@/app/cms/pictureUrl';
import { openAddress } from '@/platform/address-opener/openAddress';
import { LinkText } from '@/platform/link-text/LinkText';
import { spokenLanguage } from '@/platform/page-language/pageLanguage';
import { scaleTextStyle } from '@/platform/text-size/scaleTextStyle';
import { calculateMaxFontSizeMultiplier } from '../typography/calculateMaxFontSizeMultiplier';
import { textVariantStyles } from '../typography/textVariantStyles';
import type { MarkdownStyle } from './MarkdownStyle';

interface MarkdownRendererProps {
  text: string;
  style: MarkdownStyle;
  /** Runs when a link of the text was opened. */
  afterOpenUrl?: () => void;
}

export function MarkdownRenderer({ text, style, afterOpenUrl }: MarkdownRendererProps) {
  const open = async (address: string) => {
    if (await openAddress(address)) afterOpenUrl?.();
  };
  return (
    <Renderer
      markdownit={parser}
      rules={rules}
      style={{ ...style, paragraph: withOwnMargins(style.paragraph) } as MarkdownStyleMap}
      textcomponent={ScaledText}
      onLinkPress={(address) => {
        open(address);
        return false; // Dealt with: the renderer must not open it a second time.
      }}
    >
      {text}
    </Renderer>
  );
}

/** The renderer lays a style over its own, whose upper and lower margin would outdo a `marginVertical`. */
function withOwnMargins(paragraph: TextStyle | undefined) {
  return paragraph && { marginTop: undefined, marginBottom: undefined, ...paragraph };
}

const parser = createMarkdownIt();
const { normalizeLink } = parser;
// The CMS writes the addresses of its pictures and files without a scheme.
parser.normalizeLink = (address: string) => normalizeLink(address.startsWith('//') ? pictureUrl(address) : address);

/** How the text of a table's column is aligned, as the parser puts it. */
const alignments = new Map<string | undefined, FlexAlignType>([
  ['text-align:center', 'center'],
  ['text-align:right', 'flex-end'],
]);

const tableCell =
  (kind: 'th' | 'td'): RenderRules[string] =>
  ({ key, attributes }: ASTNode, children, _parents, styles) => (
    <View key={key} style={[styles[`_VIEW_SAFE_${kind}`], { alignItems: alignments.get(attributes.style) }]}>
      {children}
    </View>
  );

const heading =
  (level: number): RenderRules[string] =>
  ({ key }: ASTNode, children, _parents, styles) => (
    <View key={key} accessible accessibilityRole="header" style={styles[`_VIEW_SAFE_heading${level}`]}>
      {children}
    </View>
  );

const rules: RenderRules = {
  // The renderer's own are no headings to a screen reader.
  heading1: heading(1),
  heading2: heading(2),
  heading3: heading(3),
  heading4: heading(4),
  heading5: heading(5),
  heading6: heading(6),
  // The renderer's own colours the code, with libraries that metro.config.js leaves out.
  fence: (node, children, parents, styles) => renderRules(ScaledText).code_block?.(node, children, parents, styles, {}),
  // The renderer itself aligns every column left.
  th: tableCell('th'),
  td: tableCell('td'),
  // The renderer's own link is a box that can't break across lines.
  link: ({ key, attributes }: ASTNode, children, _parents, styles, onLinkPress) => {
    const address = attributes.href ?? '';
    return (
      <LinkText
        key={key}
        address={address}
        onPress={() => (onLinkPress as (address: string) => boolean)(address)}
        style={styles.link}
      >
        {children}
      </LinkText>
    );
  },
};

function ScaledText({ style, ...rest }: TextProps) {
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? textVariantStyles.paragraph.fontSize;
  const multiplier = calculateMaxFontSizeMultiplier(fontSize, textVariantStyles.heading1.fontSize);
  return (
    <PlatformText
      {...spokenLanguage()}
      {...rest}
      maxFontSizeMultiplier={multiplier}
      style={scaleTextStyle(style, multiplier)}
    />
  );
}
