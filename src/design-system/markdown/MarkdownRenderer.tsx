import Renderer, {
  type ASTNode,
  createMarkdownIt,
  type MarkdownStyleMap,
  type RenderRules,
} from '@ronradtke/react-native-markdown-display';
import { Text as PlatformText, StyleSheet, type TextProps } from 'react-native';
import { openAddress } from '@/platform/address-opener/openAddress';
import { LinkText } from '@/platform/link-text/LinkText';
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
      style={style as MarkdownStyleMap}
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

const parser = createMarkdownIt();

const rules: RenderRules = {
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
  return <PlatformText {...rest} maxFontSizeMultiplier={multiplier} style={scaleTextStyle(style, multiplier)} />;
}
